import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { navigation } from "@/navigation/navigation";
import { userStorage } from "@/storage/userStorage";
import { signIn } from "@tests/support/screens";
import { App } from "./App";

vi.mock("./screenTable", () => ({ loadScreens: async () => ({}), fetchAhead() {} }));

it("doesn't take the token of an adviser under review along to the platform where the enterprise is chosen", async () => {
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  vi.spyOn(navigation, "isLaunched").mockReturnValue(true);
  const start = vi.spyOn(navigation, "startSingleScreen").mockReturnValue();
  // What the app listens for would stay for the tests of other files.
  vi.spyOn(window, "addEventListener").mockReturnValue();
  env.isPlexa = true;
  await signIn({ status: 0 });
  void new App();
  await vi.waitFor(() => expect(start).toHaveBeenCalledWith(expect.objectContaining({ screen: screenName.USER_ENTERPRISE_CODE })));
  expect(await userStorage.getUserToken()).toBeNull();
});
