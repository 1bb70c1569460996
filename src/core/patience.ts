/** In milliseconds. By itself many a phone would wait for an answer as long as the app runs. */
export const PATIENCE = 20_000;
