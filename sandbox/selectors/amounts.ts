const WAN = 10_000;

export const inYuan = (wan: number): number => Math.round(wan * WAN);

/** Adds up amounts in 万元. Calculates in whole yuan, because 0.1 + 0.2 isn't exactly 0.3. */
export const totalOf = (amounts: number[]): number => amounts.reduce((sum, amount) => sum + inYuan(amount), 0) / WAN;

/** Rounds an amount in 万元 to two decimals, as the platform does. */
export const rounded = (wan: number): number => Number(wan.toFixed(2));

export const amountText = (wan: number): string => `${rounded(wan)}万元`;

/** Returns the reached part of a target in hundredths of a percent, and 0 if there is no target. */
export const rateOf = (amount: number, target: number): number => (target > 0 ? Math.round((amount / target) * 10_000) : 0);

export const percentOf = (amount: number, target: number): number => rateOf(amount, target) / 100;

export const rateText = (amount: number, target: number): string => `${percentOf(amount, target).toFixed(2)}%`;
