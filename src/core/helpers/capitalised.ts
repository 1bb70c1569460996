/** People write their names as they like. */
export const capitalised = (name: string) => name.replace(/(^|\s)\S/gu, (start) => start.toUpperCase());
