import { env } from "@/common/env";
import { ImModule } from "@/native/chat/ImModule";
import { connectPlatform, disconnectPlatform } from "@/native/platform/platformStream";
import { PushModule } from "@/native/platform/PushModule";
import { navigation } from "@/navigation/navigation";
import { userStorage } from "@/storage/userStorage";
import type { AppStore } from "@/store/store";

/**
 * Receives the platform's push messages while an adviser is signed in, even one under review. After every sign-out,
 * removes the adviser's chats and notifications.
 */
export function keepPlatformConnected(store: AppStore): void {
  let connectedToken: string | null | undefined;
  store.subscribe(() => void update());
  // The store doesn't change when an adviser under review signs in, so check whenever a screen opens, too.
  navigation.onVisibility({ didAppear: () => void update() });
  void update();

  async function update(): Promise<void> {
    const token = await userStorage.getUserToken();
    if (token === connectedToken) return;
    // If there is no token at the start, the last adviser's sign-in may have expired and left their data behind.
    if (connectedToken || !token) {
      void ImModule.logout();
      void PushModule.removePushNotifications();
    }
    connectedToken = token;
    if (token) connectPlatform({ address: env.kro.baseService, token });
    else disconnectPlatform();
  }
}
