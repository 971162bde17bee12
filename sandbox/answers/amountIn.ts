/** Reads a text such as "12.5万元" or "368元" and returns the amount in 万元, for tests. */
export const amountIn = (text: unknown): number => Number.parseFloat(String(text)) / (String(text).endsWith("万元") ? 1 : 10_000);
