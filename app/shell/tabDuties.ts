import { onAnotherChance } from "@/common/anotherChance";
import { env } from "@/common/env";
import { GlobalNotification } from "@/common/GlobalNotification";
import type { SignInContext, User } from "@/common/User";
import { detectUri } from "@/links/copiedArticle";
import { followPopUps } from "@/links/followPopUps";
import { DeviceModule } from "@/native/DeviceModule";
import { GrowingIO } from "@/native/GrowingIO";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import { signInToImWith } from "@/net/imAccount";
import { sendOpenShareRecords } from "@/net/momentForward";
import { lookForVersion } from "@/screen/appUpdate/lookForVersion";
import { showToast } from "@/screen/services/toastPlace";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { userStorage } from "@/storage/userStorage";
import { openPopUp } from "./openPopUp";

let stopPopUps = () => {};

/** What is to be done each time the main screen's tabs start, whichever of them is the first. */
export function beginTabDuties({ user }: SignInContext): void {
  if (!user) return;
  void signInToIm(user);
  navigation.afterTransition(() => void lookForVersion());
  detectUri();
  introduce(user);
  void sendOpenShareRecords();
  // The same function each time, which is called once.
  onAnotherChance(sendOpenShareRecords);
  stopPopUps();
  stopPopUps = followPopUps(openPopUp);
}

/** Late replies count only for the adviser who is still inside. */
const isInside = ({ token }: User) => userStorage.context?.token === token;

export async function signInToIm(user: User): Promise<void> {
  const { success, data, msg } = await api.getImUserInfo({ userId: user.id });
  if (!isInside(user)) return;
  if (!success || !data) {
    showToast(msg || "获取im信息失败");
    await signInAsBefore();
    return;
  }
  try {
    if (!(await signInToImWith(data))) return;
    await imInfoStorage.saveImInfo(data);
    GlobalNotification.updateImLoginSuccessListeners();
  } catch {
    // The app does without its messages until the next start.
  }
}

/** Without a network the chats show as they were, and what is new follows by itself. */
async function signInAsBefore(): Promise<void> {
  const known = await imInfoStorage.getImInfo();
  if (known) await signInToImWith(known).catch(() => {});
}

/** Tells the analytics who works with the app. */
function introduce({ outId, ...user }: User): void {
  const { name, entId, shortBy, independent, createTime, positionName, manager } = user;
  const known = { name, entId, shortBy, independent, createTime, positionName, manager };
  const told = { ...known, appVersion: DeviceModule.version, appHotFixVersion: env.version };
  GrowingIO.track("growing_touch", {});
  GrowingIO.setUserId(outId);
  GrowingIO.setPeopleVariable(Object.fromEntries(Object.entries(told).map(([field, value]) => [field, value || ""])));
}
