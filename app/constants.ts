/** The codes of the server and the names of the screens, without the rest of the common layer. */
export { enumType } from "./common/enumType";
export { screenName as screen } from "./common/screenName";
