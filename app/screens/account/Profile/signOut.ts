import { enumType, global, GlobalNotification, storage } from "@/common";
import { delay } from "@/common/delay";
import { ImModule } from "@/native/chat/ImModule";
import { api } from "@/net/api";
import { forgetSeenNewVisitors } from "@/storage/seenNewVisitors";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { resetServerAddresses } from "../parts/resetServerAddresses";

/** What ends with the adviser's session, in this order. */
const steps: (() => unknown)[] = [tellPlatform, dropDrawerListeners, forgetSeenNewVisitors, leaveEnterprise, () => ImModule.logout()];

/** Signs the adviser out. A step that fails, as with the server out of reach, doesn't keep them inside. */
export async function signOut(): Promise<void> {
  for (const step of steps) {
    try {
      // oxlint-disable-next-line no-await-in-loop
      await step();
    } catch {
      // The next step doesn't need this one.
    }
  }
  await store.dispatch(globalActions.userActions.logoutSuccess());
}

/** Nobody is kept inside by a platform that is silent. */
async function tellPlatform(): Promise<void> {
  await Promise.race([api.logout({}), delay(() => {}, 2000).promise]);
}

function dropDrawerListeners(): void {
  GlobalNotification.removeAllLeftDrawerCurrentListeners();
  GlobalNotification.removeAllLeftDrawerOptionsListeners();
}

/** Plexa's next adviser may work for another enterprise, so the app talks to its own addresses again. */
async function leaveEnterprise(): Promise<void> {
  if (global.appSystemVersion !== enumType.systemType.KRO_PLEXA) return;
  resetServerAddresses();
  await storage.delete(global.STORAGE_GLOBAL_ENTERPRISE_INFO);
}
