/** Returns the number of megabytes with two decimals, without the unit. */
export const megabytes = (bytes: number | null | undefined): string => ((bytes ?? 0) / 2 ** 20).toFixed(2);
