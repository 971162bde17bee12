/** In characters. 2000 can be typed; the rest is for emoticons, which may go beyond. The platform takes no more. */
export const MAX_CHAT_TEXT_LENGTH = 4000;
