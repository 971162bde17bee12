/** In characters. 2000 can be typed; the rest is for emoticons, which may go beyond. The platform takes no more. */
export const LONGEST_CHAT_TEXT = 4000;
