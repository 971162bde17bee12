import { env } from "@/common/env";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import { onRetryAll } from "@/common/retryAll";
import type { MaybeSignedIn, User } from "@/common/User";
import { detectUri } from "@/links/copiedArticle";
import { followPopUps } from "@/links/followPopUps";
import { ImModule } from "@/native/chat/ImModule";
import { DeviceModule } from "@/native/DeviceModule";
import { deleteOldFiles } from "@/native/files/deleteOldFiles";
import { GrowingIO } from "@/native/GrowingIO";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import { signInToImWith } from "@/net/imAccount";
import { sendOpenShareRecords } from "@/net/momentForward";
import { isUnanswered } from "@/net/normalizeReply";
import { checkForUpdate } from "@/screen/appUpdate/checkForUpdate";
import { showToast } from "@/screen/services/toastPlace";
import { submitOnce } from "@/screen/submitOnce";
import { type ImInfo, imInfoStorage } from "@/storage/imInfoStorage";
import { userStorage } from "@/storage/userStorage";
import { openPopUp } from "./openPopUp";

let stopPopUps = () => {};

/** What is to be done each time the main screen's tabs start, whichever of them is the first. */
export function startMainScreenTasks({ user }: MaybeSignedIn): void {
  // The adviser may have signed out while this code was loading.
  if (!user || !isInside(user)) return;
  void signInToIm(user);
  navigation.afterTransition(() => void checkForUpdate());
  detectUri();
  identifyUser(user);
  void deleteOldFiles();
  void sendOpenShareRecords();
  // The same function each time, which is called once.
  onRetryAll(sendOpenShareRecords);
  stopPopUps();
  stopPopUps = followPopUps(openPopUp);
}

/** Late replies count only for the adviser who is still inside. */
const isInside = ({ token }: User) => userStorage.context?.token === token;

let stopTrying = () => {};

/** Signs in to the chats. If the platform can't be reached, it tries again when the network is back. */
export async function signInToIm(user: User): Promise<void> {
  stopTrying();
  const { msg, ...reply } = await api.getImUserInfo({ userId: user.id });
  if (!isInside(user)) return;
  if (reply.success && reply.data) return signInWith(reply.data);
  // Enterprises without chats have no accounts for them.
  if (global.appUserConfig.showIm !== false) showToast(msg || "获取im信息失败");
  if ((await signInAsBefore()) || !isUnanswered(reply)) return;
  const tryAgain = submitOnce(() => signInLater(user));
  stopTrying = onRetryAll(() => void tryAgain());
}

/** Returns false if it has to be tried again. The list of chats may have signed in meanwhile. */
async function signInLater(user: User): Promise<boolean> {
  if (!isInside(user) || (await ImModule.getLoginUser())) return true;
  const reply = await api.getImUserInfo({ userId: user.id });
  if (reply.success && reply.data && isInside(user)) await signInWith(reply.data);
  return !isUnanswered(reply);
}

async function signInWith(account: ImInfo): Promise<void> {
  try {
    if (!(await signInToImWith(account))) return;
    await imInfoStorage.saveImInfo(account);
    GlobalNotification.updateImLoginSuccessListeners();
  } catch {
    // The app does without its messages until the next start.
  }
}

/** Signs in with the account that the phone has stored, so that the chats show without a network, too. Returns whether that worked. */
async function signInAsBefore(): Promise<boolean> {
  const known = await imInfoStorage.getImInfo();
  return known ? signInToImWith(known).catch(() => false) : false;
}

/** Tells the analytics who works with the app. */
function identifyUser({ outId, ...user }: User): void {
  const { name, entId, shortBy, independent, createTime, positionName, manager } = user;
  const known = { name, entId, shortBy, independent, createTime, positionName, manager };
  const told = { ...known, appVersion: DeviceModule.version, appHotFixVersion: env.version };
  GrowingIO.track("growing_touch", {});
  GrowingIO.setUserId(outId);
  GrowingIO.setPeopleVariable(Object.fromEntries(Object.entries(told).map(([field, value]) => [field, value || ""])));
}
