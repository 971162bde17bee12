/*
 * Drives the screen with `handleMessage`, as a page would, and with its header buttons. `open`
 * renders it with a fake content window that hands the event names to `posted`, and replaces
 * `pushModal`, `showModal` and `back`, so the tests see what the screen asks for without
 * navigating. A test must call `open` before `say`, because `screen` is set during rendering.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { press } from "@tests/support/screens";
import { H5Screen, type H5ScreenParams } from "./H5Screen";

const site = "https://site.example";
let screen: H5Screen;
const posted = vi.fn<(event: string) => void>();

beforeEach(() => {
  // Hides the errors of the iframes, which can't load anything in a test.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
});

function open(params: Partial<H5ScreenParams> = {}) {
  // React passes null to the ref on unmounting; `?? screen` then keeps the last instance.
  render(<H5Screen ref={(opened) => void (screen = opened ?? screen)} source={{ uri: `${site}/a` }} {...params} />);
  const contentWindow = { postMessage: (text: string) => posted(JSON.parse(text).event) };
  // A property defined on the element itself hides the DOM's read-only getter.
  Object.defineProperty(dom.getByTitle("网页内容"), "contentWindow", { value: contentWindow });
  return {
    push: vi.spyOn(screen, "pushModal").mockReturnValue(),
    show: vi.spyOn(screen, "showModal").mockReturnValue(),
    back: vi.spyOn(screen, "back").mockReturnValue(),
  };
}

const say = (type: string, data?: object) => act(() => screen.handleMessage({ type, data }));
const title = () => dom.getByRole("heading").textContent;

it("opens what the page requests, without the parameters that only the app may set", () => {
  const { push, show } = open();
  // A script, a relative path and a number must open nothing, even when a short video is
  // requested.
  for (const url of ["javascript:alert(1)", "/b", 5]) say("openWebPage", { url, isShortVideo: true });
  say("showPdf", { fileUrl: "file:///secret.pdf" });
  expect([push.mock.calls, show.mock.calls]).toEqual([[], []]);

  // None of these fields may reach an opened screen; the exact calls expected below would reveal
  // them.
  const forged = { source: { uri: "javascript:alert(1)" }, navigator: {}, store: {}, context: {}, kickOff: 1, showType: "push-pop" };
  say("openWebPage", { url: `${site}/b`, title: "保单", ...forged });
  env.kro = { ...env.kro, baseH5: "https://customers.example" };
  const [own, short] = [`${env.kro.baseService}/v`, `${env.kro.baseH5}/s/1`];
  // Only the address under `baseService` opens as a short video and keeps its `id`. The other two
  // fall back to a page with a title bar.
  for (const url of [own, short, `${site}/v`]) say("openWebPage", { url, isShortVideo: true, id: 7, ...forged });
  say("showPdf", { fileUrl: `${site}/c.pdf`, fileName: "条款" });
  expect(show.mock.calls).toEqual([[screenName.H5SCREEN, { source: { uri: `${site}/b` }, title: "保单" }]]);
  expect(push.mock.calls).toEqual([
    [screenName.SHORT_VIDEO_DETAIL, { source: { uri: own }, id: 7 }],
    // All other pages open with a title bar.
    [screenName.H5SCREEN, { source: { uri: short }, title: undefined }],
    [screenName.H5SCREEN, { source: { uri: `${site}/v` }, title: undefined }],
    [screenName.COMPONENTS_PDF, { title: "条款", uri: `${site}/c.pdf`, showWatermark: true }],
  ]);
});

it("shows the page's title and goes back in its history, then calls `kickOff`", async () => {
  const kickOff = vi.fn<() => void>();
  const { back } = open({ title: "活动", kickOff });
  say("navStateChange", { canGoBack: true, title: "第二页" });
  expect(title()).toBe("第二页");
  await press("关闭");
  expect(back).toHaveBeenCalledOnce();
  // This message has no title, so the `title` prop, 活动, is shown again.
  say("navStateChange", { canGoBack: false });
  expect([title(), dom.queryByText("关闭")]).toEqual(["活动", null]);
  await press("返回");
  // The one call of `back` is still that of 关闭: with `kickOff` given, the arrow calls only
  // `kickOff`.
  expect([kickOff.mock.calls.length, back.mock.calls.length]).toEqual([1, 1]);
});

it("shares the page's data, and notifies the page when that has ended", async () => {
  vi.useFakeTimers();
  // The sixth argument is the screen's `onEnd`; calling it at once ends each share as cancelled.
  const share = vi.spyOn(ShareUtil, "share").mockImplementation((...args) => args[5]?.(500, "取消"));
  open();
  expect(dom.queryByText("分享")).toBeNull();
  say("shareState", { disableShare: false });
  await press("分享");
  expect(posted).toHaveBeenLastCalledWith("getShareData");

  const shareThis = (data?: object) => {
    say("getShare", data);
    screen.onShareWechat("微信好友");
    // `ShareUtil.share` is called only after the screen's delay of 500 ms.
    vi.advanceTimersByTime(500);
  };
  // The link must lose its token, and the `file:` picture must become null.
  shareThis({ type: "link", url: `${site}/b?token=t`, text: "详情", title: "产品", img: "file:///private.png" });
  shareThis({ type: "picture", url: "data:image/png;base64,AA" });
  // Missing data counts as an empty record, so it is shared as a link with empty texts.
  shareThis();
  expect(share.mock.calls.map((args) => args.slice(0, 5))).toEqual([
    ["详情", null, `${site}/b`, "产品", 2],
    [null, "data:image/png;base64,AA", null, null, 2],
    ["", null, "", "", 2],
  ]);
  expect(posted.mock.calls.filter(([event]) => event === "onShareCancel")).toHaveLength(3);
});
