/** As a figure with two decimals. */
export const megabytes = (bytes: number | null | undefined): string => ((bytes ?? 0) / 2 ** 20).toFixed(2);
