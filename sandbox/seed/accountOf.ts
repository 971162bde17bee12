/** Returns the adviser's account in the chats. */
export const accountOf = ({ id }: { id: number }): string => `im${id}`;
