import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { tappedNotice } from "@/native/platform/tappedNotice";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import { userStorage } from "@/storage/userStorage";
import { signIn } from "@tests/support/screens";
import { App } from "./App";

vi.mock("./screenTable", () => ({ loadScreens: async () => ({}), fetchAhead() {} }));

it("doesn't take the token of an adviser under review along to the platform where the enterprise is chosen", async () => {
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  vi.spyOn(navigation, "isLaunched").mockReturnValue(true);
  const start = vi.spyOn(navigation, "startSingleScreen").mockReturnValue();
  // Otherwise the app's listeners would remain for the tests of other files.
  vi.spyOn(window, "addEventListener").mockReturnValue();
  env.isPlexa = true;
  await signIn({ status: 0 });
  void new App();
  await vi.waitFor(() => expect(start).toHaveBeenCalledWith(expect.objectContaining({ screen: screenName.USER_ENTERPRISE_CODE })));
  expect(await userStorage.getUserToken()).toBeNull();
});

it("lets an adviser in who has tapped the notice of their approval while the app was closed", async () => {
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  vi.spyOn(navigation, "isLaunched").mockReturnValue(true);
  vi.spyOn(navigation, "startSingleScreen").mockReturnValue();
  vi.spyOn(window, "addEventListener").mockReturnValue();
  vi.spyOn(tappedNotice, "take").mockResolvedValueOnce({ extra: { noticeType: 9, ifaNotice: 1 } });
  const ask = vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: false, msg: "" });
  env.isPlexa = false;
  await signIn({ status: 0 });
  void new App();
  await vi.waitFor(() => expect(ask).toHaveBeenCalled());
});
