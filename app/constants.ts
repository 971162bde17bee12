/** The server's codes and the names of the screens, without the rest of `common.ts`. */
export { enumType } from "./common/enumType";
export { screenName as screen } from "./common/screenName";
