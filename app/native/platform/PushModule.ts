import { deviceEvents } from "../deviceEvents";
import { onNoticeOpened, removeNotices, showNotice } from "./showNotice";
import { tappedNotice } from "./tappedNotice";

type Completion = (success: boolean, message: string) => void;

const DidOtherDeviceLogin = "DidOtherDeviceLogin";
const DidReceiveMessage = "DidReceiveMessage";
const DidOpenMessage = "DidOpenMessage";

let showsNotices = false;

/** The platform pushes to whoever is signed in, on all of the adviser's phones. */
const needsNoNames = (done: Completion) => done(false, "推送按登录账号送达，不使用别名和标签");

/** Push messages. They arrive as device events under the names of the three constants. */
export const PushModule = {
  DidOtherDeviceLogin,
  DidReceiveMessage,
  DidOpenMessage,

  /** From now on an arriving message also shows among the phone's notifications, where these are allowed. */
  configUPush(): void {
    if (showsNotices) return;
    showsNotices = true;
    deviceEvents.on(DidReceiveMessage, (message) => void showNotice(message));
    onNoticeOpened((message) => deviceEvents.emit(DidOpenMessage, message));
  },

  /** Emits the message whose notice was tapped before the app could open it. */
  async openTappedNotice(): Promise<void> {
    const message = await tappedNotice.take();
    if (message) deviceEvents.emit(DidOpenMessage, message);
  },

  removeNotices,

  /** The platform's own stream is opened by the sign-in, not by keys. */
  initKey(_appKey: string, _secretKey: string): void {},

  addAlias: (_alias: string, _type: string, done: Completion): void => needsNoNames(done),
  removeAlias: (_alias: string, _type: string, done: Completion): void => needsNoNames(done),
  addTag: (_tags: string[], _type: string, done: Completion): void => needsNoNames(done),
  updateTag: (_tags: string[], _type: string, done: Completion): void => needsNoNames(done),
  removeTag: (_tags: string[], _type: string, done: Completion): void => needsNoNames(done),
};
