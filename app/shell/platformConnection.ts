import { env } from "@/common/env";
import { ImModule } from "@/native/chat/ImModule";
import { connectPlatform, disconnectPlatform } from "@/native/platform/platformStream";
import { PushModule } from "@/native/platform/PushModule";
import { navigation } from "@/navigation/navigation";
import { userStorage } from "@/storage/userStorage";
import type { AppStore } from "@/store/store";

/**
 * Listens to the platform's pushes while an adviser is signed in, also one who still waits to be approved. After a
 * sign-out, whatever its reason, removes the adviser's chats and notices.
 */
export function followPlatform(store: AppStore): void {
  let followed: string | null | undefined;
  store.subscribe(() => void follow());
  // The store doesn't hear of a sign-in that leads to the review and not into the app.
  navigation.onVisibility({ didAppear: () => void follow() });
  void follow();

  async function follow(): Promise<void> {
    const token = await userStorage.getUserToken();
    if (token === followed) return;
    // Without a token at the start the last adviser's sign-in has expired.
    if (followed || !token) {
      void ImModule.logout();
      void PushModule.removeNotices();
    }
    followed = token;
    if (token) connectPlatform({ address: env.kro.baseService, token });
    else disconnectPlatform();
  }
}
