/**
 * Returns true for the platform's own notices in a chat, for example about a new member. Only the message's number shows
 * this: it ends with 0.
 */
export const isNotice = (random: unknown): boolean => String(random).endsWith("0");
