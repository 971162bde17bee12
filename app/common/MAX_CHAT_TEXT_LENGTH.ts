/** The platform's limit, in characters. Only 2000 can be typed, but emoticons may exceed that. */
export const MAX_CHAT_TEXT_LENGTH = 4000;
