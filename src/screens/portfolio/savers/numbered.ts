/** The server gives clients no ids here, and the lists never change while they are shown. */
export const numbered = <Row>(rows: Row[] | undefined) => rows?.map((row, place) => ({ ...row, place }));
