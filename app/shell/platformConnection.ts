import { env } from "@/common/env";
import { ImModule } from "@/native/chat/ImModule";
import { connectPlatform, disconnectPlatform } from "@/native/platform/platformStream";
import { navigation } from "@/navigation/navigation";
import { userStorage } from "@/storage/userStorage";
import type { AppStore } from "@/store/store";

/**
 * Listens to the platform's pushes while an adviser is signed in, also one who still waits to be approved. Whoever goes,
 * for whatever reason, takes their chats along.
 */
export function followPlatform(store: AppStore): void {
  let followed: string | null = null;
  store.subscribe(() => void follow());
  // The store doesn't hear of a sign-in that leads to the review and not into the app.
  navigation.onVisibility({ didAppear: () => void follow() });
  void follow();

  async function follow(): Promise<void> {
    const token = await userStorage.getUserToken();
    if (token === followed) return;
    if (followed) void ImModule.logout();
    followed = token;
    if (token) connectPlatform({ address: env.kro.baseService, token });
    else disconnectPlatform();
  }
}
