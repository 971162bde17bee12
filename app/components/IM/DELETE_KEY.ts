/** What the emoticons hand over for their delete key. */
export const DELETE_KEY = "/{del";
