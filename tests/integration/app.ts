/** Functions for tests that use the real screens, calls and sandbox without a browser. See "A test" in CONTRIBUTING.md. */
export { countSent, goOffline, goOnline, holdReplies, loseNextReply, refuseNextRequest } from "./connection";
export { expectSameWhenReopened } from "./expectSameWhenReopened";
export { pullDown, scrollToEnd } from "./gestures";
export { fill, messageText, passTime, press, visibleText } from "./page";
export { sandboxState } from "./sandbox";
export { openScreen } from "./startApp";
