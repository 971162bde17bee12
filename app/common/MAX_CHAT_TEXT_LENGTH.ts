/** The platform's limit, in characters. Advisers can type only 2000, but emoticons, which are codes such as "[微笑]", may follow. */
export const MAX_CHAT_TEXT_LENGTH = 4000;
