export { get, getRaw } from "./get";
export { onSignedOut } from "./onSignedOut";
export { post } from "./post";
export { upload } from "./upload";
