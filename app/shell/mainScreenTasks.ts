import { env } from "@/common/env";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { onRetryAll } from "@/common/retryAll";
import type { MaybeSignedIn, User } from "@/common/User";
import { detectUri } from "@/links/copiedArticle";
import { onPopUpTap } from "@/links/onPopUpTap";
import { ImModule } from "@/native/chat/ImModule";
import { DeviceModule } from "@/native/DeviceModule";
import { deleteOldFiles } from "@/native/files/deleteOldFiles";
import { GrowingIO } from "@/native/GrowingIO";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import { signInToImWith } from "@/net/imAccount";
import { sendOpenShareRecords } from "@/net/momentForward";
import { isReplyLost } from "@/net/normalizeReply";
import { checkAppVersion } from "@/screen/appUpdate/checkAppVersion";
import { skipAfterSuccess } from "@/screen/oneAtATime";
import { showToast } from "@/screen/services/showToast";
import { type ImInfo, imInfoStorage } from "@/storage/imInfoStorage";
import { userStorage } from "@/storage/userStorage";
import { openPopUp } from "./openPopUp";

let stopSendingShareRecords = () => {};
let stopPopUps = () => {};

/** Runs the tasks that are due at each start of the main screen. */
export function startMainScreenTasks({ user }: MaybeSignedIn): void {
  // The adviser may have signed out while this code was loading.
  if (!user || !isStillSignedIn(user)) return;
  void signInToIm(user);
  navigation.afterTransition(() => void checkAppVersion());
  detectUri();
  identifyUser(user);
  void deleteOldFiles();
  void sendOpenShareRecords();
  stopSendingShareRecords();
  stopSendingShareRecords = onRetryAll(() => void sendOpenShareRecords());
  stopPopUps();
  stopPopUps = onPopUpTap(openPopUp);
}

/** Returns false if the adviser has signed out meanwhile. Late replies must not have an effect then. */
const isStillSignedIn = ({ token }: User) => userStorage.context?.token === token;

let stopRetrying = () => {};

/** Signs in to the chats. If the platform can't be reached, tries again when the network is back. */
export async function signInToIm(user: User): Promise<void> {
  stopRetrying();
  const { msg, ...reply } = await api.getImUserInfo({ userId: user.id });
  if (!isStillSignedIn(user)) return;
  if (reply.success && reply.data) return signInWith(reply.data);
  // Shows no message if the enterprise has no chats, because a missing account isn't an error then.
  if (global.appUserConfig.showIm) showToast(msg || "获取im信息失败");
  if ((await signInWithStoredAccount()) || !isReplyLost(reply)) return;
  const tryAgain = skipAfterSuccess(() => retrySignIn(user));
  stopRetrying = onRetryAll(() => void tryAgain());
}

/** Returns false if another try is needed. */
async function retrySignIn(user: User): Promise<boolean> {
  // The screen with the list of chats may have signed in meanwhile.
  if (!isStillSignedIn(user) || (await ImModule.getLoginUser())) return true;
  const reply = await api.getImUserInfo({ userId: user.id });
  if (reply.success && reply.data && isStillSignedIn(user)) await signInWith(reply.data);
  return !isReplyLost(reply);
}

async function signInWith(account: ImInfo): Promise<void> {
  try {
    if (!(await signInToImWith(account))) return;
    await imInfoStorage.saveImInfo(account);
    GlobalNotification.updateImLoginSuccessListeners();
  } catch {
    // The app works without new chat messages until its next start.
  }
}

/** Signs in with the stored account, so that the chats are also shown without a network. Returns false if that fails. */
async function signInWithStoredAccount(): Promise<boolean> {
  const known = await imInfoStorage.getImInfo();
  return known ? signInToImWith(known).catch(() => false) : false;
}

/** Sends the adviser's details to the analytics service. */
function identifyUser({ outId, ...user }: User): void {
  const { name, entId, shortBy, independent, createTime, positionName, manager } = user;
  const known = { name, entId, shortBy, independent, createTime, positionName, manager };
  const properties = { ...known, appVersion: DeviceModule.version, appHotFixVersion: env.version };
  GrowingIO.track("growing_touch", {});
  GrowingIO.setUserId(outId);
  GrowingIO.setPeopleVariable(Object.fromEntries(Object.entries(properties).map(([field, value]) => [field, value || ""])));
}
