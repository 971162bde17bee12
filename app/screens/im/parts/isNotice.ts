/** What the platform itself says in a chat, such as who came, is told by the message's number alone. */
export const isNotice = (random: unknown): boolean => String(random).endsWith("0");
