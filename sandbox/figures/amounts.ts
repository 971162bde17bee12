const WAN = 10_000;

export const inYuan = (wan: number): number => Math.round(wan * WAN);

/** In 万元, but added up in whole yuan: 0.1 and 0.2 don't make 0.3. */
export const totalOf = (amounts: number[]): number => amounts.reduce((sum, amount) => sum + inYuan(amount), 0) / WAN;

/** To the hundred yuan, as far as the platform tells amounts in 万元. */
export const rounded = (wan: number): number => Number(wan.toFixed(2));

/** Of so many 万元, as the platform writes it. */
export const amountText = (wan: number): string => `${rounded(wan)}万元`;

/** How much of a target is reached, in hundredths of a percent. Where there is nothing to reach nothing is reached. */
export const rateOf = (amount: number, target: number): number => (target > 0 ? Math.round((amount / target) * 10_000) : 0);

export const percentOf = (amount: number, target: number): number => rateOf(amount, target) / 100;

export const rateText = (amount: number, target: number): string => `${percentOf(amount, target).toFixed(2)}%`;
