const WAN = 10_000;

export const inYuan = (wan: number): number => Math.round(wan * WAN);

/** In 万元, but added up in whole yuan: 0.1 and 0.2 don't make 0.3. */
export const totalOf = (amounts: number[]): number => amounts.reduce((sum, amount) => sum + inYuan(amount), 0) / WAN;
