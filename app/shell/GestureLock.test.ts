import { beforeEach, expect, it, type MockInstance, vi } from "vitest";
import { global } from "@/common/global";
import { screenName } from "@/common/screenName";
import { ImModule } from "@/native/chat/ImModule";
import { clipboard } from "@/native/clipboard";
import { navigation } from "@/navigation/navigation";
import { HIDE_HOME_GESTURE_PASSWORD } from "@/storage/gestureLock";
import { storage } from "@/storage/storage";
import { store } from "@/store";
import { changeAppRoot } from "@/store/slices/app";
import { signIn } from "@tests/support/screens";
import { GestureLock } from "./GestureLock";

const MINUTE = 60_000;
const LOCK = "user_7_gesture";
let opened: MockInstance;
let lightBox: MockInstance;

async function returnAfter(minutes: number) {
  const lock = new GestureLock();
  await lock.handleAppStateChange("background");
  await vi.advanceTimersByTimeAsync(minutes * MINUTE);
  await lock.handleAppStateChange("active");
  await vi.advanceTimersByTimeAsync(2000);
}

beforeEach(async () => {
  vi.useFakeTimers();
  opened = vi.spyOn(navigation, "showModal");
  lightBox = vi.spyOn(navigation, "showLightBox").mockImplementation(() => {});
  await storage.save(LOCK, { enable: true });
  await signIn({ id: 7, token: "token" });
  store.dispatch(changeAppRoot("after-login"));
  navigation.startSingleScreen({ screen: screenName.HOME });
});

it("locks the app after more than five minutes in the background, but only for a signed-in adviser", async () => {
  await returnAfter(5);
  expect(opened).not.toHaveBeenCalled();
  await returnAfter(5.1);
  expect(opened).toHaveBeenCalledOnce();
  store.dispatch(changeAppRoot("login"));
  await returnAfter(10);
  expect(opened).toHaveBeenCalledOnce();
});

it("locks the app if the phone's clock has been set back", async () => {
  const lock = new GestureLock();
  await lock.handleAppStateChange("background");
  vi.setSystemTime(Date.now() - MINUTE);
  await lock.handleAppStateChange("active");
  expect(opened).toHaveBeenCalledOnce();
});

it("covers the screen that changes the pattern, and isn't shown twice", async () => {
  navigation.startSingleScreen({ screen: screenName.USER_GESTURE_PASSWORD_EDIT, props: { type: "modify" } });
  await returnAfter(10);
  expect(navigation.frontScreen()?.props).toMatchObject({ type: "verify" });
  await returnAfter(10);
  expect(opened).toHaveBeenCalledOnce();
});

it("stores the time at which the app goes to the background before the phone suspends it", async () => {
  const lock = new GestureLock();
  let wakeUp = () => {};
  vi.spyOn(ImModule, "appEnterBackground").mockReturnValue(new Promise((resolve) => void (wakeUp = resolve)));
  void lock.handleAppStateChange("background");
  await vi.advanceTimersByTimeAsync(10 * MINUTE);
  wakeUp();
  await lock.handleAppStateChange("active");
  expect(opened).toHaveBeenCalledOnce();
});

it("locks the app at its start, but not right after a sign-in", async () => {
  await storage.save(HIDE_HOME_GESTURE_PASSWORD, { hide: true });
  await new GestureLock().checkAtStart();
  expect(opened).not.toHaveBeenCalled();
  await new GestureLock().checkAtStart();
  expect(opened).toHaveBeenCalledOnce();
});

it("checks the clipboard at each return if there is no lock, but offers a link only once", async () => {
  await storage.delete(LOCK);
  vi.spyOn(clipboard, "getString").mockResolvedValue(`${global.VALID_WECHAT_URI_PREFIX}/s/abc`);
  await returnAfter(1);
  await returnAfter(10);
  expect(lightBox).toHaveBeenCalledOnce();
  expect(opened).not.toHaveBeenCalled();
});
