/** 1 is set; 0, null and a missing field all mean that it isn't. */
export type Flag = 0 | 1 | null;

export type ServerText = string | null;

/** "2022-08-23 00:00:00" in the phone's time. Several values mean "no date": read it with `serverDate`. */
export type ServerDate = string | null;

/** Amounts come as numbers or as their text. */
export type Amount = number | string | null;
