import { expect, it, vi } from "vitest";
import { ImModule } from "@/native/chat/ImModule";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { signIn } from "@tests/support/screens";
import { followPlatform } from "./platformConnection";

it("takes an adviser's chats along when the platform signs them out", async () => {
  const connected = vi.fn<(url: string) => Promise<Response>>().mockReturnValue(new Promise(() => {}));
  vi.stubGlobal("fetch", connected);
  await signIn({ token: "token" });
  followPlatform(store);
  await expect.poll(() => connected.mock.calls.length).toBe(1);
  await ImModule.login({ identifier: "im101", userSig: "signature" });
  expect(await ImModule.getLoginUser()).toBe("im101");
  await store.dispatch(globalActions.userActions.logoutSuccess("登录已失效，请重新登录"));
  await expect.poll(() => ImModule.getLoginUser()).toBeUndefined();
});
