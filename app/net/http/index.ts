export { get, getRaw } from "./get";
export { onSignedOut } from "./onSignedOut";
export { post } from "./post";
export { isSaveSlow, onSlowSavesChange } from "./slowSaves";
export { unlessSignedOut } from "./unlessSignedOut";
export { upload } from "./upload";
