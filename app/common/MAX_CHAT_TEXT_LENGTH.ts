/** The platform's limit, in characters. Advisers can type only 2000, but emoticons may make the text longer. */
export const MAX_CHAT_TEXT_LENGTH = 4000;
