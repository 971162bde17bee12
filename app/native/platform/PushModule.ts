import { deviceEvents } from "../deviceEvents";
import { onNotificationTapped, removePushNotifications, showPushNotification } from "./pushNotifications";
import { tappedNotification } from "./tappedNotification";

type Completion = (success: boolean, message: string) => void;

const DidOtherDeviceLogin = "DidOtherDeviceLogin";
const DidReceiveMessage = "DidReceiveMessage";
const DidOpenMessage = "DidOpenMessage";

let showsNotifications = false;

/** Refuses aliases and tags. Push messages are sent to all phones on which the adviser is signed in. */
const refuseNames = (done: Completion) => done(false, "推送按登录账号送达，不使用别名和标签");

/** Push messages. `deviceEvents` emits them under the names of the three constants. */
export const PushModule = {
  DidOtherDeviceLogin,
  DidReceiveMessage,
  DidOpenMessage,

  /** From now on, shows new messages as notifications, if the adviser has allowed them. */
  configUPush(): void {
    if (showsNotifications) return;
    showsNotifications = true;
    deviceEvents.on(DidReceiveMessage, (message) => void showPushNotification(message));
    onNotificationTapped((message) => deviceEvents.emit(DidOpenMessage, message));
  },

  /** Emits the message of a notification that was tapped while the app was closed. */
  async openTappedNotification(): Promise<void> {
    const message = await tappedNotification.take();
    if (message) deviceEvents.emit(DidOpenMessage, message);
  },

  removePushNotifications,

  /** Does nothing: the sign-in opens the push stream, which needs no keys. */
  initKey(_appKey: string, _secretKey: string): void {},

  addAlias: (_alias: string, _type: string, done: Completion): void => refuseNames(done),
  removeAlias: (_alias: string, _type: string, done: Completion): void => refuseNames(done),
  addTag: (_tags: string[], _type: string, done: Completion): void => refuseNames(done),
  updateTag: (_tags: string[], _type: string, done: Completion): void => refuseNames(done),
  removeTag: (_tags: string[], _type: string, done: Completion): void => refuseNames(done),
};
