/**
 * Returns true for the platform's own notices in a chat, for example about a new member. They differ from other messages
 * only by their number, which ends with 0.
 */
export const isNotice = (random: unknown): boolean => String(random).endsWith("0");
