import { expect, it, vi } from "vitest";
import { TAPPED_NOTIFICATION } from "@/native/build/buildCaches";
import { ImModule } from "@/native/chat/ImModule";
import { keyValueStore } from "@/native/keyValueStore";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { signIn } from "@tests/support/screens";
import { keepPlatformConnected } from "./keepPlatformConnected";

it("removes the chats and notices of an adviser whose sign-in had expired before the app started", async () => {
  await keyValueStore.set("im_conversations", "{}");
  const close = vi.fn<() => void>();
  const worker = { getNotifications: async () => [{ close }] };
  vi.stubGlobal("navigator", { serviceWorker: { getRegistration: async () => worker } });
  const remove = vi.fn<(store: string) => Promise<boolean>>().mockResolvedValue(true);
  vi.stubGlobal("caches", { match: async () => new Response("{}"), delete: remove });
  keepPlatformConnected(store);
  await expect.poll(() => close.mock.calls.length).toBe(1);
  expect(await keyValueStore.get("im_conversations")).toBeNull();
  // The message whose notice was tapped must not open for the next adviser.
  await expect.poll(() => remove.mock.calls).toEqual([[TAPPED_NOTIFICATION]]);
});

it("signs out of the chats when the platform signs the adviser out", async () => {
  const connected = vi.fn<(url: string) => Promise<Response>>().mockReturnValue(new Promise(() => {}));
  vi.stubGlobal("fetch", connected);
  await signIn({ token: "token" });
  keepPlatformConnected(store);
  await expect.poll(() => connected.mock.calls.length).toBe(1);
  await ImModule.login({ identifier: "im101", userSig: "signature" });
  expect(await ImModule.getLoginUser()).toBe("im101");
  await store.dispatch(globalActions.userActions.logoutSuccess("登录已失效，请重新登录"));
  await expect.poll(() => ImModule.getLoginUser()).toBeUndefined();
});
