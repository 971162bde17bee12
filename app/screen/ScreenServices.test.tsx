/*
 * Renders a minimal screen into the test DOM and calls the methods it inherits directly, to pin
 * down how loading views, toasts, server calls, shares, pictures, alerts and the drawer behave. A
 * test mounts the screen with `open`, or renders it with a fake navigator when being covered,
 * closing or signing out matters. The mounted instance lands in the shared `page`, on which the
 * later steps act. The clock is fake, so replies and timeouts arrive when a test calls `wait`, and
 * `cleanup` in the middle of a test plays the adviser leaving the screen.
 */
import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { GlobalNotification } from "@/common/GlobalNotification";
import { SHARE_ACTIONS } from "@/components/ShareSelector/SHARE_ACTIONS";
import { ImModule } from "@/native/chat/ImModule";
import { deviceEvents } from "@/native/deviceEvents";
import { imagePicker } from "@/native/pictures/imagePicker";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import type { Navigator } from "@/navigation/Navigator";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { AnyReply } from "@/net/normalizeReply";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { fakeNavigator } from "@tests/support/screens";
import { Screen } from "./Screen";
import type { ScreenOptions } from "./ScreenOptions";
import { StartedShare } from "./services/StartedShare";

/**
 * The screen that was mounted last. React passes null to the ref at unmount, and `screen ?? page`
 * then keeps the old instance, so a test can still call a closed screen.
 */
let page: Page;

interface Params {
  options?: ScreenOptions;
  /** Called in the screen's constructor. */
  onConstruct?: (screen: Page) => void;
}

/**
 * The smallest concrete screen. It takes its options as a parameter and hands them to `inital`, so
 * each test can choose them without a subclass of its own.
 */
class Page extends Screen<Params> {
  /**
   * A field rather than a method, so each instance gets its own mock and the count starts at zero.
   */
  override onModalSelectorCancel = vi.fn<() => void>();

  constructor(props: Page["props"]) {
    super(props);
    this.inital(props.options);
    // Runs after `inital` but before the first render, when the refs of the loading view and the
    // other layers are not set yet.
    props.onConstruct?.(this);
  }
}

/**
 * Drops the result of the step instead of awaiting it. A step may therefore start a request that
 * needs the fake clock, or one that never settles, without blocking the test. The async `act`
 * still flushes the renders that the step causes.
 */
const run = (step: () => unknown) => act(async () => void step());
const open = (options?: ScreenOptions, onConstruct?: Params["onConstruct"]) =>
  run(() => render(<Page ref={(screen) => void (page = screen ?? page)} options={options} onConstruct={onConstruct} />));
/**
 * The async variant lets promise callbacks run between timers, so a request that starts when
 * another ends gets its timer within the same wait.
 */
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const isLoading = () => dom.queryByLabelText("加载中") !== null;

// The fake clock must be in place before a screen mounts, or timers started by the screen would
// run in real time.
beforeEach(() => void vi.useFakeTimers());
// Unmounts first and then runs the remaining timers, so that nothing still pending, such as the
// end of a toast, reaches the next test.
afterEach(async () => {
  cleanup();
  await vi.runAllTimersAsync();
});

// Calls are not counted in pairs: four calls show the view in total and two hide it, yet it is
// gone at the end. The hiding in the constructor has no visible effect by the time of the first
// check, because the clock has not moved.
it("shows the loading view, even if that was requested before the first render, until it is hidden once", async () => {
  await open({}, (screen) => {
    screen.showLoading();
    screen.showLoading();
    screen.showLoading(500);
    screen.hideLoading();
  });
  expect(isLoading()).toBe(true);
  await run(() => page.showLoading());
  await run(() => page.hideLoading());
  await wait(1);
  expect(isLoading()).toBe(false);
});

it("shows no toast with the same text as an error in the body, unless a second has passed", async () => {
  const busy = "服务繁忙";
  // The toast's element is a direct child of the body, outside the container that `cleanup`
  // removes, so it can also be read after a screen has closed.
  const message = () => document.querySelector("body > output")?.textContent;
  await open();
  await run(() => page.showToast(busy));
  expect(message()).toBe(busy);
  await run(() => page.showErrorPage(busy, () => {}));
  // Opening the error page also empties a toast that already shows the same text. The element
  // itself stays, hence an empty string and not undefined.
  expect(message()).toBe("");
  await run(() => page.showToast(busy));
  expect(message()).toBe("");
  await run(() => page.showToast("分享失败"));
  expect(message()).toBe("分享失败");
  // The same text is held back just after the error page appears. Once these 1000 ms have passed,
  // it counts as news and shows again.
  await wait(1000);
  await run(() => page.showToast(busy));
  expect(message()).toBe(busy);
});

it("removes the error of a save as soon as it is tried again", async () => {
  const message = () => document.querySelector("body > output")?.textContent;
  const save = vi.fn<() => Promise<ApiResult>>().mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  await run(() => page.callServer(save));
  expect(message()).toBe("服务繁忙");
  // The second attempt never gets a reply, so the start of the attempt must be what removes the
  // old error, not its result.
  save.mockReturnValue(new Promise(() => {}));
  await run(() => void page.callServer(save));
  expect(message()).toBe("");
});

// The first request runs from 0 to 100 ms and the second from 100 to 200 ms. The checks at 150 and
// 210 ms fall into the second request and just after it.
it("keeps the loading view while one request follows another", async () => {
  const slowly = () => new Promise<ApiResult>((reply) => setTimeout(reply, 100, { success: true }));
  await open();
  await run(async () => {
    await page.callServer(slowly);
    await page.callServer(slowly);
  });
  await wait(150);
  expect(isLoading()).toBe(true);
  await wait(60);
  expect(isLoading()).toBe(false);
});

// Hiding the view does not cancel the timeout's action, but unmounting does: the count is 1 after
// the first 300 ms and stays 1 after the second.
it("runs the action of a loading timeout even if the view was hidden before, but not once the screen has closed", async () => {
  const late = vi.fn<() => void>();
  await open();
  await run(() => page.showLoading(300, late));
  await run(() => page.hideLoading());
  await wait(300);
  expect(late).toHaveBeenCalledOnce();
  await run(() => page.showLoading(300, late));
  cleanup();
  await wait(300);
  expect(late).toHaveBeenCalledOnce();
});

// The payload comes from `data` or `param`, and a `code` or `statusCode` of 0 means success. The
// text of a refusal comes from `msg` or `errorMsg`, and a reply with neither gets the general
// message. Each refusal leads to exactly one toast.
it("reads the reply formats of all services, and shows the message of a refusal", async () => {
  await open();
  const toast = vi.spyOn(page, "showToast");
  const ask = (reply: AnyReply) => page.callServer(async () => reply);
  expect(await ask({ success: true, data: 1 })).toMatchObject({ success: true, data: 1 });
  expect(await ask({ code: 0, param: 2 })).toMatchObject({ success: true, data: 2 });
  expect(await ask({ statusCode: 0, data: 3 })).toMatchObject({ success: true, data: 3 });
  expect(toast).not.toHaveBeenCalled();
  expect(await ask({ success: false, msg: "号码已占用" })).toMatchObject({ success: false });
  expect(await ask({ statusCode: 5, errorMsg: "保单不存在" })).toMatchObject({ success: false });
  expect(await ask({ code: 5 })).toMatchObject({ success: false });
  expect(toast.mock.calls.flat()).toEqual(["号码已占用", "保单不存在", "服务器异常"]);
});

it("accepts only the reply to the newest request of a call, and none once it has closed", async () => {
  const search = (name: string, delay: number) =>
    new Promise<ApiResult<string>>((reply) => setTimeout(reply, delay, { success: true, data: name }));
  await open();
  // Both requests pass the same function, and the older one is the slower: it replies at 300 ms,
  // the newer one at 100 ms.
  const [old, newest] = [page.callServer(search, "陈", 300), page.callServer(search, "陈静", 100)];
  await wait(100);
  expect((await newest).data).toBe("陈静");
  // The view stays, because the outdated request is still running although its reply will be
  // turned down.
  expect(isLoading()).toBe(true);
  await wait(201);
  // The server's reply said success, but an outdated caller gets `success: false`. The promise
  // does settle, so code after the `await` runs and has to check `success`.
  expect((await old).success).toBe(false);
  expect(isLoading()).toBe(false);

  const late = page.callServer(search, "陈", 100);
  // Closes the screen before the reply at 100 ms. The caller then gets `success: false` too, and
  // skips what it would do with the data.
  cleanup();
  await wait(100);
  expect((await late).success).toBe(false);
});

it("shows the error of a save on any screen, but not after a sign-out, and that of a query only on its own screen", async () => {
  const late = (reply: ApiResult) => new Promise<ApiResult>((settle) => setTimeout(settle, 100, reply));
  const message = () => document.querySelector("body > output")?.textContent;
  const navigator = fakeNavigator();
  // Starts a request, closes the screen before the reply, and then waits for the reply at 100 ms.
  const leaveWith = async (reply: ApiResult) => {
    await run(() => render(<Page ref={(screen) => void (page = screen ?? page)} navigator={navigator} />));
    void page.callServer(late, reply);
    cleanup();
    await wait(100);
  };
  await leaveWith({ success: false, msg: "服务繁忙" });
  await leaveWith({ success: true });
  // Accepts both undefined and an empty string, since the toast's element may not exist before the
  // first toast.
  expect(message()).toBeFalsy();
  // A refusal marked with `unsaved` is shown even though its screen is gone. Without the mark, the
  // first call above stayed silent.
  await leaveWith({ success: false, msg: "额度不足", unsaved: "surely" });
  expect(message()).toBe("额度不足");
  // Lets the toast expire, so that the next check starts without a message.
  await wait(2000);

  // From here on the screen is open but covered. The same rule holds: the plain error stays
  // hidden, the one marked `unsaved` shows.
  navigator.isInFront = () => false;
  await run(() => render(<Page ref={(screen) => void (page = screen ?? page)} navigator={navigator} />));
  await run(() => page.callServer(async () => ({ success: false, msg: "服务繁忙" })));
  expect(message()).toBeFalsy();
  await run(() => page.callServer(async () => ({ success: false, msg: "额度不足", unsaved: "surely" })));
  expect(message()).toBe("额度不足");
  await wait(2000);

  // Stands for the sign-out. It silences even the error of a save.
  navigator.isRootReplaced = () => true;
  await leaveWith({ success: false, msg: "额度不足", unsaved: "surely" });
  expect(message()).toBeFalsy();
});

// Inside `submitOnce`, a reply that arrives after closing still counts as a success. Otherwise
// `backWithToast` would not be reached, as `callServer` alone reports `success: false` once its
// screen has closed.
it("shows the result of a save after the screen has closed, but not after a sign-out", async () => {
  const message = () => document.querySelector("body > output")?.textContent;
  const navigator = fakeNavigator({ isInFront: () => false });
  const leaveDuringSave = async () => {
    await run(() => render(<Page ref={(screen) => void (page = screen ?? page)} navigator={navigator} />));
    const save = page.submitOnce(async () => {
      const { success } = await page.callServer(() => new Promise<ApiResult>((reply) => setTimeout(reply, 100, { success: true })));
      if (success) page.backWithToast("保存成功");
      return success;
    });
    void save();
    cleanup();
    await wait(100);
  };
  await leaveDuringSave();
  expect(message()).toBe("保存成功");
  await wait(2000);

  navigator.isRootReplaced = () => true;
  await leaveDuringSave();
  expect(message()).toBeFalsy();
});

it("closes after a save as soon as nothing covers it any more", async () => {
  const listeners: Parameters<Navigator["onEvent"]>[0][] = [];
  const pop = vi.fn<() => void>();
  // Collects the listeners so that the test can send navigation events itself. The comma
  // expression stores the listener and returns an empty function for unsubscribing.
  const navigator = fakeNavigator({ isInFront: () => false, onEvent: (listener) => (listeners.push(listener), () => {}), pop });
  await run(() => render(<Page ref={(screen) => void (page = screen ?? page)} navigator={navigator} showType="push-pop" />));
  // `back` is called while the screen is covered, so nothing may be popped yet; the request has to
  // be remembered. The `true` reports the save as successful.
  await run(page.submitOnce(async () => (page.back(), true)));
  expect(pop).not.toHaveBeenCalled();
  // Must change before the event is sent, so that the screen finds itself in front when
  // `didAppear` arrives.
  navigator.isInFront = () => true;
  listeners.forEach((listener) => listener({ id: "didAppear" }));
  expect(pop).toHaveBeenCalledOnce();
});

// With a single button the alert just informs, and its 确定 does not run the given action. The third
// argument adds the second button and thereby makes 确定 run it.
it("runs the action of an alert only if the alert has two buttons", async () => {
  const remove = vi.fn<() => void>();
  await open();
  page.showAlert("已删除", remove);
  fireEvent.click(dom.getByRole("button", { name: "确定" }));
  expect(remove).not.toHaveBeenCalled();
  page.showAlert("确定删除？", remove, true);
  fireEvent.click(dom.getByRole("button", { name: "确定" }));
  expect(remove).toHaveBeenCalledOnce();
});

it("shows the result of a share", async () => {
  await open();
  const shown = vi.spyOn(page.share!, "show");
  const toast = vi.spyOn(page, "showToast");
  // The message decides about the toast, not `success`: the second result counts as a success and
  // is still shown. 分享成功 causes no toast, and a missing message becomes an empty text.
  for (const result of [{ success: true, message: "分享成功" }, { success: true, message: "2008 未安装微信" }, { success: false }]) {
    const share = page.showShare({ title: "稳盈三号" });
    // Plays the panel reporting its result. This has to happen before the `await`, because the
    // promise settles only through this callback.
    shown.mock.lastCall?.[0].onPress?.(result);
    expect(await share).toEqual(result);
  }
  expect(shown.mock.lastCall?.[0]).toMatchObject({ title: "稳盈三号", options: 7 });
  expect(toast.mock.calls).toEqual([["2008 未安装微信"], [""]]);
});

it("shares the sheet's content with the chosen target", async () => {
  await open();
  const share = vi.spyOn(page, "onShareWechat").mockImplementation(() => {});
  const [, friend, moments, cancel] = SHARE_ACTIONS;
  // Opens a new sheet for each of four choices: two WeChat targets, an entry that is not in the
  // list, and the cancel entry. Only the first two may reach `onShareWechat`.
  for (const action of [friend!, moments!, { name: "海报", icon: "poster.png" }, cancel!]) {
    await run(() => page.showShareSheet({ title: "早报", shareActions: SHARE_ACTIONS }));
    await run(() => page.onShareAction(action));
    // Waits until the sheet has disappeared.
    await wait(1000);
  }
  expect(share.mock.calls).toEqual([["微信好友"], ["朋友圈"]]);
  // The content is kept without `shareActions`, which concern the sheet and not what is shared.
  expect(page.shareData).toEqual({ title: "早报" });
  // Called for each of the three sheets that close, and once more for the cancel entry. "海报" leaves its sheet open.
  expect(page.onModalSelectorCancel).toHaveBeenCalledTimes(4);
});

// The state holds the id of the latest share, here `sh2`, while the object returned by
// `startShare` keeps its own `sh1`. Links and records must take the id from the object, or
// overlapping shares would be mixed up.
it("puts the same id into a share's link and its record, even if another share starts meanwhile", async () => {
  vi.spyOn(api, "getParentId")
    .mockResolvedValueOnce({ success: true, param: "sh1" })
    .mockResolvedValueOnce({ success: true, param: "sh2" });
  const link = vi.spyOn(api, "getMarketingH5Url").mockResolvedValue("");
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  await open();
  const share = await page.startShare();
  await run(() => page.getParentId());
  expect(page.state.parentId).toBe("sh2");
  await share.link("article", { id: 7 });
  await share.record("朋友圈", { "respondent.realm": "ARTICLE" });
  expect(link).toHaveBeenCalledWith("article", { id: 7, parentId: "sh1" });
  expect(record).toHaveBeenCalledWith({ type: "SHARE_MOMENTS", "respondent.realm": "ARTICLE", id: "sh1" });

  // If the start of a share fails, the caller gets no id, and the screen itself shows the message.
  vi.spyOn(api, "getParentId").mockResolvedValueOnce({ success: false, msg: "服务器异常" });
  expect(await page.getParentId()).toBeUndefined();
  await wait(0);
  expect(dom.getByText("服务器异常")).toBeTruthy();
});

it("sends a card and records the share, but neither once the screen has closed", async () => {
  const share = vi.spyOn(ShareUtil, "share").mockReturnValue();
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  await open();
  // Built directly with an id, so no request is needed to start the share.
  const card = { share: new StartedShare("sh1"), title: "早报" };
  page.shareCard(card, "朋友圈", { "respondent.realm": "HEADLINE" });
  cleanup();
  // The same call as before the closing. The counts below stay at one, so it neither sends nor
  // records anything.
  page.shareCard(card, "朋友圈", { "respondent.realm": "HEADLINE" });
  expect(share).toHaveBeenCalledOnce();
  expect(record.mock.calls).toEqual([[{ type: "SHARE_MOMENTS", "respondent.realm": "HEADLINE", id: "sh1" }]]);
});

it("uploads a picture to the storage, or through the given call", async () => {
  vi.spyOn(imagePicker, "pick").mockResolvedValue([{ uri: "blob:1", name: "me.jpg" }]);
  const upload = vi.spyOn(api, "upload").mockResolvedValue(true);
  await open();
  const { uri, name, success } = await page.takeImage({ folder: "avatar", from: "camera" });
  expect({ name, success }).toEqual({ name: "me.jpg", success: true });
  expect(uri).toBe(`${env.aliyun.cdn}/${upload.mock.lastCall?.[0].ossFile}`);
  // The file name in the address has no dot, so the picked name `me.jpg` is not used for it. The
  // name is returned separately instead.
  expect(uri).toMatch(/\/avatar\/[^/.]+$/);

  const send = vi.fn<(record: object) => Promise<string>>().mockResolvedValue("reply");
  // With a `bus`, the picture goes to the given call under the key `img`, and the caller receives
  // that call's reply as it is.
  expect(await page.takeImage({ bus: { api: send, name: "img" } })).toBe("reply");
  expect(send).toHaveBeenCalledWith({ files: { img: { uri: "blob:1", name: "me.jpg" } } });
  expect(isLoading()).toBe(false);
});

// The upload holds the view by itself until its reply at 100 ms. Neither another request that ends
// nor an explicit `hideLoading` may take the view away: it is there at 50 ms and gone at 110 ms.
it("keeps the loading view while a portrait is uploading, although other work has ended meanwhile", async () => {
  vi.spyOn(imagePicker, "pick").mockResolvedValue([{ uri: "blob:1", name: "me.jpg" }]);
  const upload = () => new Promise<ApiResult>((reply) => setTimeout(reply, 100, { success: true }));
  await open();
  await run(() => void page.takeImage({ bus: { api: upload, name: "img" } }));
  await run(() => page.callServer(async () => ({ success: true })));
  await run(() => page.hideLoading());
  await wait(50);
  expect(isLoading()).toBe(true);
  await wait(60);
  expect(isLoading()).toBe(false);
});

it("offers to sign in to the messages again when another phone has taken them over", async () => {
  await imInfoStorage.saveImInfo({ identifier: "im101", userSig: "signature", sdkAppid: 1 });
  const signIn = vi.spyOn(ImModule, "login").mockResolvedValue('{"code":-1}');
  // Reports the other phone during the subscription itself, so the alert is already open once the
  // screen has mounted.
  vi.spyOn(ImModule, "on").mockImplementation((event, listener) => {
    if (event === "forceOffline") listener();
    return () => {};
  });
  await open({ showIMOfflineAlert: true });
  await run(() => fireEvent.click(dom.getByRole("button", { name: "重新登录" })));
  expect(signIn).toHaveBeenCalledOnce();
  await wait(0);
  expect(dom.getByText("登录im失败：-1")).toBeTruthy();
});

it("shows the alert about another phone only on the screen in front, and on a covered screen once it is in front again", async () => {
  let isInFront = false;
  let appear = () => {};
  const navigator = fakeNavigator({
    isInFront: () => isInFront,
    // Keeps the listener that was registered last, so `appear` can tell the screen that it is in
    // front again.
    onEvent: (listener) => ((appear = () => listener({ id: "didAppear" })), () => {}),
  });
  const alerts = () => dom.queryAllByText("下线通知").length;
  const account = { identifier: "im101", userSig: "signature" };
  await ImModule.login(account);
  await run(() => render(<Page navigator={navigator} options={{ showIMOfflineAlert: true }} />));
  deviceEvents.emit("forceOffline");
  expect(alerts()).toBe(0);
  isInFront = true;
  await run(() => appear());
  expect(alerts()).toBe(1);
  // Closes the first alert, so that the count in the second half starts from zero.
  fireEvent.click(dom.getByRole("button", { name: "退出" }));

  isInFront = false;
  await ImModule.login(account);
  deviceEvents.emit("forceOffline");
  // Signing in again settles the matter while the screen is still covered, so the alert that was
  // waiting must not appear later.
  await ImModule.login(account);
  isInFront = true;
  await run(() => appear());
  expect(alerts()).toBe(0);
  // `ImModule` is shared by the tests here, so the account is signed out before the next one.
  await ImModule.logout();
});

it("shows the alert about another phone once, even if several chat screens are open", async () => {
  const appear = new Map<string, () => void>();
  let front = "chat";
  const openPage = (name: string) => {
    // Gives each screen its own `didAppear` trigger, stored under its name.
    const onEvent: Navigator["onEvent"] = (listener) => (appear.set(name, () => listener({ id: "didAppear" })), () => {});
    return run(() =>
      render(<Page navigator={fakeNavigator({ isInFront: () => front === name, onEvent })} options={{ showIMOfflineAlert: true }} />),
    );
  };
  await ImModule.login({ identifier: "im101", userSig: "signature" });
  for (const name of ["chat list", "chat", "covered chat"]) await openPage(name);
  await run(() => deviceEvents.emit("forceOffline"));
  // `getByRole` throws if several buttons match, so this click also proves that a single screen
  // shows the alert.
  await run(() => fireEvent.click(dom.getByRole("button", { name: "退出" })));
  front = "chat list";
  // The screen was covered when the event came and would normally catch up now. It must not,
  // because the alert has already been answered on another screen.
  await run(() => appear.get("chat list")!());
  expect(dom.queryByText("下线通知")).toBeNull();
  await ImModule.logout();
});

it("fills the left drawer, with the first entry chosen at its first opening", async () => {
  const filled = vi.fn<(options: object) => void>();
  GlobalNotification.addLeftDrawerOptionsListeners(filled);
  const menu = { title: "排序", options: [{ title: "最近沟通" }, { title: "姓名" }] };
  await open({ drawerLeft: true });
  page.showSlidMenu(menu);
  page.showSlidMenu(menu);
  // The first call adds `current` with index 0 and that option. The second passes the menu
  // unchanged, so a choice made meanwhile isn't reset to the first entry.
  expect(filled.mock.calls).toEqual([[{ ...menu, current: { index: 0, option: menu.options[0] } }], [menu]]);
  GlobalNotification.removeAllLeftDrawerOptionsListeners();
});

it("shows the progress of a new build while it downloads", async () => {
  // The option is required, because the dialog is rendered only with it. Without the dialog, the
  // calls below would do nothing.
  await open({ codePushEnabled: true });
  await run(() => page.codePushStatusDidChange("downloading package"));
  await run(() => page.codePushDownloadDidProgress({ receivedBytes: 1024 ** 2, totalBytes: 2 * 1024 ** 2 }));
  // This is the total size, 2 × 1024² bytes divided by 1024², and not the part received so far.
  expect(dom.getByText("2.00M")).toBeTruthy();
  await run(() => page.codePushStatusDidChange("unknown error"));
  expect(page.DownloadDialog?.state.isOpen).toBe(false);
});

it("closes its alerts with the screen", async () => {
  await open();
  const isConfirmed = page.confirm("退出此次编辑");
  // Throws if no alert is open, so it is a check although nothing is compared.
  dom.getByRole("alertdialog");
  cleanup();
  expect(dom.queryByRole("alertdialog")).toBeNull();
  // Closing the screen answers the question with false, so code that awaits it goes on as if the
  // adviser had declined.
  expect(await isConfirmed).toBe(false);
});
