import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { loadTabbar } from "@/home/screens";
import { deviceEvents } from "@/native/deviceEvents";
import { PushModule } from "@/native/platform/PushModule";
import { tappedNotification } from "@/native/platform/tappedNotification";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import { userStorage } from "@/storage/userStorage";
import { store } from "@/store";
import { userActions } from "@/store/userActions";
import { adviser, signIn } from "@tests/support/screens";
import { App } from "./App";

vi.mock("./screenTable", () => ({ loadScreens: async () => ({}), preloadScreens() {} }));
vi.mock("@/home/screens", () => ({ loadTabbar: vi.fn<typeof loadTabbar>(async () => []) }));

it("removes the token of an adviser under review before the choice of an enterprise", async () => {
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  vi.spyOn(navigation, "isLaunched").mockReturnValue(true);
  const start = vi.spyOn(navigation, "startSingleScreen").mockReturnValue();
  // Otherwise, the app's listeners would remain in the tests that follow.
  vi.spyOn(window, "addEventListener").mockReturnValue();
  env.isPlexa = true;
  await signIn({ status: 0 });
  void new App();
  await vi.waitFor(() => expect(start).toHaveBeenCalledWith(expect.objectContaining({ screen: screenName.USER_ENTERPRISE_CODE })));
  expect(await userStorage.getUserToken()).toBeNull();
});

it("checks the adviser's approval if its notice was tapped while the app was closed", async () => {
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  vi.spyOn(navigation, "isLaunched").mockReturnValue(true);
  vi.spyOn(navigation, "startSingleScreen").mockReturnValue();
  vi.spyOn(window, "addEventListener").mockReturnValue();
  vi.spyOn(tappedNotification, "take").mockResolvedValueOnce({ extra: { noticeType: 9, ifaNotice: 1 } });
  const getMyInfo = vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: false, msg: "" });
  env.isPlexa = false;
  await signIn({ status: 0 });
  void new App();
  await vi.waitFor(() => expect(getMyInfo).toHaveBeenCalled());
});

it.each([
  ["keeps", screenName.USER_LOGIN],
  ["keeps", screenName.USER_REGIST],
  ["closes", screenName.USER_AUTHENTICATION_RESULT],
])("%s %s when the sign-in of an adviser under review ends", async (action, name) => {
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  vi.spyOn(navigation, "isLaunched").mockReturnValue(true);
  const start = vi.spyOn(navigation, "startSingleScreen").mockReturnValue();
  vi.spyOn(window, "addEventListener").mockReturnValue();
  env.isPlexa = false;
  await signIn({ status: 0 });
  void new App();
  await vi.waitFor(() => expect(start).toHaveBeenCalled());
  const closeAll = vi.spyOn(navigation, "closeAll").mockReturnValue();
  vi.spyOn(navigation, "frontScreen").mockReturnValue({ name } as ReturnType<typeof navigation.frontScreen>);
  deviceEvents.emit(PushModule.DidOtherDeviceLogin);
  await vi.waitFor(() => expect(store.getState().user.notice).toBe("您的账号已在其他设备登录"));
  expect(await userStorage.getUserToken()).toBeNull();
  expect(closeAll.mock.calls.length > 0).toBe(action === "closes");
});

it("shows the sign-in form after a sign-out during the start", async () => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  vi.spyOn(navigation, "isLaunched").mockReturnValue(true);
  const startForm = vi.spyOn(navigation, "startSingleScreen").mockReturnValue();
  const startTabs = vi.spyOn(navigation, "startTabs").mockReturnValue();
  vi.spyOn(navigation, "closeAll").mockReturnValue();
  vi.spyOn(window, "addEventListener").mockReturnValue();
  env.isPlexa = false;
  await signIn();
  await store.dispatch(userActions.loginSuccess(adviser));
  void new App();
  await vi.waitFor(() => expect(store.getState().app.root).toBe("after-login"));
  deviceEvents.emit(PushModule.DidOtherDeviceLogin);
  await vi.waitFor(() => expect(startForm).toHaveBeenCalledWith(expect.objectContaining({ screen: screenName.USER_LOGIN })));
  // The start waits up to three seconds for the enterprise's settings.
  await vi.advanceTimersByTimeAsync(3000);
  await vi.waitFor(() => expect(loadTabbar).toHaveBeenCalled());
  await vi.advanceTimersByTimeAsync(0);
  expect(startTabs).not.toHaveBeenCalled();
});
