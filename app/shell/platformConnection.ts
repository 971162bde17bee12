import { env } from "@/common/env";
import { connectPlatform, disconnectPlatform } from "@/native/platformStream";
import { userStorage } from "@/storage/userStorage";
import type { AppStore } from "@/store/store";

/** Listens to the platform's pushes for as long as an adviser is inside. */
export function followPlatform(store: AppStore): void {
  let followed: string | null = null;
  store.subscribe(() => void follow());

  async function follow(): Promise<void> {
    const token = store.getState().app.root === "after-login" ? await userStorage.getUserToken() : null;
    if (token === followed) return;
    followed = token;
    if (token) connectPlatform({ address: env.kro.baseService, token });
    else disconnectPlatform();
  }
}
