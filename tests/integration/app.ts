/** The real screens and calls against a sandbox of their own, without a browser. See "A test" in CONTRIBUTING.md. */
export { countSent, goOffline, goOnline, hold, lose, refuse } from "./connection";
export { expectSameWhenReopened } from "./expectSameWhenReopened";
export { pullDown, scrollToEnd } from "./gestures";
export { fill, message, passTime, press, visibleText } from "./page";
export { stored } from "./sandbox";
export { openScreen } from "./startApp";
