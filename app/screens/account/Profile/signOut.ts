import { global, GlobalNotification, storage } from "@/common";
import { delay } from "@/common/delay";
import { isKroPlexa } from "@/common/isKro";
import { ImModule } from "@/native/chat/ImModule";
import { api } from "@/net/api";
import { resetSeenNewVisitors } from "@/storage/seenNewVisitors";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { resetServerAddresses } from "../parts/resetServerAddresses";

/** The steps that end the adviser's session, in this order. */
const steps: (() => unknown)[] = [logOutOfPlatform, removeDrawerListeners, resetSeenNewVisitors, leaveEnterprise, () => ImModule.logout()];

/** Signs the adviser out, even if a step fails, for example because there is no network. */
export async function signOut(): Promise<void> {
  for (const step of steps) {
    try {
      await step();
    } catch {
      // Continues, because the other steps don't depend on this one.
    }
  }
  await store.dispatch(globalActions.userActions.logoutSuccess());
}

/** Waits two seconds at most, so that a missing reply doesn't prevent the sign-out. */
async function logOutOfPlatform(): Promise<void> {
  await Promise.race([api.logout({}), delay(() => {}, 2000).promise]);
}

function removeDrawerListeners(): void {
  GlobalNotification.removeAllLeftDrawerCurrentListeners();
  GlobalNotification.removeAllLeftDrawerOptionsListeners();
}

/** Returns to the app's own addresses, because the next adviser in the Plexa edition may work for another enterprise. */
async function leaveEnterprise(): Promise<void> {
  if (!isKroPlexa()) return;
  resetServerAddresses();
  await storage.delete(global.STORAGE_GLOBAL_ENTERPRISE_INFO);
}
