/** By this name the chats know an adviser. */
export const accountOf = ({ id }: { id: number }): string => `im${id}`;
