/*
 * Renders web views around a simulated page and checks what passes between the page and the app.
 * Nothing loads in the test frames, so `open` gives the frame a fake window: messages from the
 * page are events on the app's window, and messages to it are calls of a mock. The shared mocks
 * `handleMessage` and `showModal` show what reached the owner and what would have opened. The
 * bridge script and `PageHistory` are also tested directly, without a frame.
 */
import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi, type MockInstance } from "vitest";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { navigation } from "@/navigation/navigation";
import { api } from "@/net/api";
import bridgeScript from "./page/bridge.js?raw";
import { PageHistory } from "./PageHistory";
import { WebView } from "./WebView";
import type { WebViewHandle, WebViewProps } from "./WebViewProps";

const site = "https://site.example";
const handleMessage = vi.fn<NonNullable<WebViewProps["handleMessage"]>>();
let showModal: MockInstance<typeof navigation.showModal>;

beforeEach(() => {
  handleMessage.mockClear();
  // Frames don't load anything in tests, and log that.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  showModal = vi.spyOn(navigation, "showModal").mockImplementation(() => {});
});

/** Renders a frame with a simulated page. `send` sends a message from the page, and `posted` returns the messages to it. */
function open(props: WebViewProps, container?: HTMLElement) {
  const view = render(<WebView handleMessage={handleMessage} {...props} />, { container });
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  const page = { postMessage: vi.fn<(text: string, receiver: string) => void>() };
  Object.defineProperty(frame, "contentWindow", { value: page });
  const send = (message: unknown, origin = site, source: unknown = page) => {
    const data = typeof message === "string" ? message : JSON.stringify(message);
    // A real `MessageEvent` accepts only windows, ports and workers as its source, not the plain
    // object `page`. A plain event has none of these fields, so they can be assigned.
    const event = Object.assign(new Event("message"), { data, origin, source });
    act(() => void window.dispatchEvent(event));
  };
  // Changes are merged with the first props, not with those of an earlier change, so a prop that
  // is left out returns to its first value.
  const change = (changed: WebViewProps) => view.rerender(<WebView handleMessage={handleMessage} {...props} {...changed} />);
  return { frame, page, send, change, posted: () => page.postMessage.mock.calls.map(([text, receiver]) => [JSON.parse(text), receiver]) };
}

it("accepts only valid messages from its own frame and the origin of its page", () => {
  const { send } = open({ source: { uri: `${site}/a` }, tag: "news" });
  const message = { type: "shareState", data: { disableShare: false } };
  send(message, "https://elsewhere.example");
  send(message, site, window);
  send(message, site, null);
  // The first two texts can't be parsed. The others can, but have no string as `type` or `name`,
  // so `readPageMessage` returns undefined for them too.
  for (const text of ["", "{", "null", "[]", '"text"', '{"data":1}', '{"type":5}']) send(text);
  expect(handleMessage).not.toHaveBeenCalled();
  send(message);
  expect(handleMessage.mock.calls).toEqual([[{ ...message, tag: "news" }]]);
});

it("accepts `name` instead of `type`, and prefers `type` if both are set", () => {
  const { send } = open({ source: { uri: `${site}/a` } });
  send({ name: "navState", data: { canGoBack: true } });
  send({ type: "policy", name: "王建国" });
  expect(handleMessage.mock.calls.map(([{ type }]) => type)).toEqual(["navState", "policy"]);
});

it("sends messages only to the origin of the page, and isolates pages from the app's own address", () => {
  const foreign = open({ source: `${site}/a` });
  fireEvent.load(foreign.frame);
  expect(foreign.posted()).toEqual([[{ event: "content", width: expect.any(Number) }, site]]);
  expect(foreign.frame.getAttribute("sandbox")).toContain("allow-same-origin");
  cleanup();
  // The first page has the app's own origin. With `allow-same-origin`, its scripts could reach the
  // app's document and storage.
  for (const props of [{ source: { uri: `${location.origin}/a` } }, { data: { content: "<p>" } }]) {
    expect(open(props).frame.getAttribute("sandbox")).not.toContain("allow-same-origin");
    cleanup();
  }
});

it("gives uploaded pages no origin, and allows dialogs only to the enterprise's own pages", () => {
  const own = "https://own.example";
  env.kro = { ...env.kro, baseH5: own };
  env.aliyun.cdn = `${own}/oss/tavix`;
  const rightsOf = (uri: string) => {
    const rights = open({ source: { uri } }).frame.getAttribute("sandbox")!;
    cleanup();
    return ["same-origin", "popups-to-escape-sandbox", "modals"].filter((right) => rights.includes(right));
  };
  expect(rightsOf(`${own}/policylist`)).toEqual(["same-origin", "popups-to-escape-sandbox", "modals"]);
  // The second path leads to the same folder as the first in another spelling: a doubled slash,
  // and `%6F` for the letter o. A plain comparison of prefixes would miss it. The third is outside
  // that folder and gets no rights either.
  for (const path of ["/oss/tavix/html/1.html", "//%6Fss/tavix/1.html", "/share/assistant?value=1"])
    expect(rightsOf(own + path)).toEqual([]);
  expect(rightsOf("https://elsewhere.example/")).toEqual(["same-origin", "popups-to-escape-sandbox"]);
});

it("sends the content after loading, and again only when its values change", () => {
  const { frame, change, posted } = open({ data: { description: "一" } });
  change({ data: { description: "二" } });
  expect(posted()).toEqual([]);
  fireEvent.load(frame);
  // A new object with equal values sends nothing. The text 一 isn't sent either, because it was
  // replaced before the frame had loaded.
  change({ data: { description: "二" } });
  change({ data: { description: "三" } });
  expect(posted().map(([{ data }]) => data.description)).toEqual(["二", "三"]);
});

it("shows the text of the latest page, even if an older one arrives last", async () => {
  const replies: Record<string, () => void> = {};
  // Each reply waits until the test calls it, so the test decides the order. `%u4f60` is an
  // escaped character that has to arrive as 你.
  vi.spyOn(api, "readArticlePage").mockImplementation((uri) => new Promise((reply) => (replies[uri] = () => reply(`${uri} %u4f60`))));
  const { frame, change, posted } = open({ type: "uri" });
  fireEvent.load(frame);
  for (const uri of ["/1", "/2"]) change({ data: { uri } });
  await act(async () => ["/2", "/1"].forEach((uri) => replies[uri]!()));
  expect(posted().map(([{ data }]) => data)).toEqual([{ uri: "/2", description: "/2 你" }]);
});

it("applies the reported height before it calls onHeightChange", () => {
  const heights: string[] = [];
  // Each entry holds the height of the frame's parent at the moment of the call. If the call came
  // before the change, the second entry would be "80 120px".
  const { frame, send } = open({ data: {}, onHeightChange: (height) => heights.push(`${height} ${frame.parentElement!.style.height}`) });
  // Without `allow-same-origin`, a page has an opaque origin, which browsers report as the text
  // "null".
  for (const height of [120, 80]) send({ type: "height", data: { height } }, "null");
  expect(heights).toEqual(["120 120px", "80 80px"]);
});

it("opens only links and pictures with web addresses", () => {
  const { frame, send, change } = open({ data: {} });
  const touch = (message: object) => {
    frame.focus();
    send(message, "null");
  };
  const link = (url: unknown) => touch({ type: "hyperlink", data: { url } });
  for (const url of ["javascript:alert(1)", "file:///a", "/a", undefined]) link(url);
  touch({ type: "img", data: { uris: ["javascript:1"], index: 0 } });
  expect(showModal).not.toHaveBeenCalled();

  link(`${site}/b`);
  // The index "2" points to 2.png in the given list. The gallery doesn't get `x:1`, which isn't a
  // web address, so 2.png is at index 1 of the two remaining pictures.
  touch({ type: "img", data: { uris: ["x:1", `${site}/1.png`, `${site}/2.png`], index: "2" } });
  expect(showModal.mock.calls.map(([{ props }]) => props)).toMatchObject([
    { source: { uri: `${site}/b` }, title: "", showType: "show-dismiss" },
    { images: [`${site}/1.png`, `${site}/2.png`], index: 1 },
  ]);

  handleMessage.mockClear();
  change({ disableHyperlink: true });
  link(`${site}/b`);
  expect(showModal).toHaveBeenCalledTimes(2);
  expect(handleMessage).not.toHaveBeenCalled();
});

it("lets a page open one thing for each tap in it, and for each request by the app", () => {
  const userActivation = { isActive: false };
  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: userActivation } }));
  let view: WebViewHandle | null = null;
  const { frame, send } = open({ source: { uri: `${site}/a` }, ref: (handle) => void (view = handle) });
  const received = () => {
    handleMessage.mockClear();
    // Three of these messages have a type from `openingTypes`, but `changeDocTitle` isn't one. So
    // it arrives each time, while at most one of the others gets through.
    for (const type of ["getShare", "openWebPage", "openWebPage", "changeDocTitle"]) send({ type });
    return handleMessage.mock.calls.map(([{ type }]) => type);
  };
  // The focus alone doesn't count as a tap, because a page can also take it by itself.
  frame.focus();
  expect(received()).toEqual(["changeDocTitle"]);
  userActivation.isActive = true;
  // `isActive` stays true after this, yet the next call lets nothing open, because one tap is good
  // for one message. `getShareData` from the app then allows one more.
  expect(received()).toEqual(["getShare", "changeDocTitle"]);
  expect(received()).toEqual(["changeDocTitle"]);
  view!.sendMessage({ event: "getShareData" });
  expect(received()).toEqual(["getShare", "changeDocTitle"]);
  // The app uses up the last tap only after this test. With the fake `userActivation`, it would then also ignore the
  // taps of the next test.
  vi.unstubAllGlobals();
});

it("ignores taps that have closed another screen or were on the app's title bar", async () => {
  const userActivation = { isActive: true };
  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: userActivation } }));
  vi.spyOn(window, "postMessage").mockImplementation(() => void (userActivation.isActive = false));
  const layer = document.createElement("div");
  layer.dataset.screen = "a";
  layer.setAttribute("inert", "");
  const { frame, send } = open({ source: { uri: `${site}/a` } }, document.body.appendChild(layer));
  const countOpened = () => {
    handleMessage.mockClear();
    frame.focus();
    send({ type: "openWebPage" });
    return handleMessage.mock.calls.length;
  };
  layer.removeAttribute("inert");
  // The screen above has closed, and the app has to notice the removed attribute first. Pending
  // microtasks and React updates run during this empty `act`.
  await act(async () => {});
  expect(countOpened()).toBe(0);
  userActivation.isActive = true;
  expect(countOpened()).toBe(1);
  userActivation.isActive = true;
  // A tap inside a frame raises no pointer event in the app's document, so this event stands for a
  // tap on the app around the page.
  fireEvent.pointerUp(layer);
  expect(countOpened()).toBe(0);
  layer.remove();
});

it.each([
  ["has closed", cleanup],
  ["is covered by another screen", () => document.querySelector("[data-screen]")!.setAttribute("inert", "")],
])("lets the next page use taps once the previous one %s", async (_, leave) => {
  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: { isActive: false } } }));
  const layer = document.createElement("div");
  layer.dataset.screen = "a";
  open({ source: { uri: `${site}/a` } }, document.body.appendChild(layer));
  fireEvent.pointerUp(layer);
  await act(async () => leave());
  // In the covered case, the first page is still mounted. Without this removal, `getByTitle` would
  // find two frames in the next `open` and throw.
  layer.remove();

  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: { isActive: true } } }));
  const { frame, send } = open({ data: {} });
  frame.focus();
  send({ type: "hyperlink", data: { url: `${site}/b` } }, "null");
  expect(showModal).toHaveBeenCalledOnce();
});

it("reports a new title of a page, but not each script that it loads", async () => {
  const sent = vi.fn<(text: string) => void>();
  const page = { parent: { postMessage: sent }, postMessage() {}, addEventListener() {} };
  // The script's `window` is the parameter, so its messages to the parent end up in `sent`. Its
  // `document` is still the one of the test.
  new Function("window", bridgeScript)(page);
  const add = async (tag: string, textContent = "") => {
    document.head.append(Object.assign(document.createElement(tag), { textContent }));
    // Mutation observers are called in a microtask, so a new element is noticed only after this
    // wait.
    await Promise.resolve();
    return sent.mock.calls.length;
  };
  document.dispatchEvent(new Event("DOMContentLoaded"));
  expect([await add("style"), await add("title", "保单")]).toEqual([1, 2]);
  expect(JSON.parse(sent.mock.lastCall![0])).toMatchObject({ type: "address", data: { title: "保单" } });
});

it("shows a message instead of a page without a web address", () => {
  render(<WebView source={{ uri: "javascript:alert(1)" }} />);
  expect(dom.queryByTitle("网页内容")).toBeNull();
  dom.getByText("这个网页地址无法打开");
});

it("goes back through the addresses that a page has reported", () => {
  const history = new PageHistory();
  const [first, second, third] = ["/1", "/2", "/3"].map((path) => site + path);
  for (const address of [first, first, second]) history.record(address);
  history.record(third, true);
  history.record("javascript:alert(1)");
  // The list was [/1, /2], since the repeated /1 is ignored, and [/1, /3] after the replacement.
  // The step back removes /3.
  expect(history.goBack()).toBe(first);
  history.record(first);
  expect([history.canGoBack, history.goBack()]).toEqual([false, undefined]);

  // The second page redirects, so going back skips it.
  history.record(second);
  // The report is untouched and comes within `REDIRECT_MS` of /2, so /3 takes its place and the
  // list is [/1, /3].
  history.record(third, false, false);
  expect([history.goBack(), history.canGoBack]).toEqual([first, false]);

  // A page that redirects after a step back loses its history.
  for (const address of [second, third, second, third, first]) history.record(`${address}?${performance.now()}`);
  history.goBack();
  // The step back leaves five of six entries. An untouched report after it clears them, so only
  // this address remains.
  history.record(second, false, false);
  expect(history.canGoBack).toBe(false);

  // A return to the previous address counts as a step back, for example with the browser's own button.
  for (const address of [first, second]) history.record(address);
  // The list was [/2], then [/2, /1]. The new /2 equals the last entry but one, so /1 is removed
  // instead of /2 being added.
  expect(history.canGoBack).toBe(false);
});

it("offers to reload a page that sends no message, sooner once it has loaded, but not again after 关闭提示", () => {
  vi.useFakeTimers();
  const onLoadEnd = vi.fn<NonNullable<WebViewProps["onLoadEnd"]>>();
  const { frame } = open({ source: { uri: `${site}/a` }, onLoadEnd });
  const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  const retry = () => dom.queryByRole("button", { name: "点击重试" });
  wait(2000);
  expect(retry()).toBeNull();
  // The second load stands for a page that a link in the first one has opened, so its `isFirst` is
  // false.
  for (let page = 0; page < 2; page++) fireEvent.load(frame);
  wait(2000);
  fireEvent.click(retry()!);
  const fresh = dom.getByTitle("网页内容");
  expect(fresh).not.toBe(frame);
  wait(global.TIME_OUT_MS);
  fireEvent.click(dom.getByRole("button", { name: "关闭提示" }));
  // The load would bring the offer sooner, but `before ?? true` in its timer keeps the false that
  // closing it has set.
  fireEvent.load(fresh);
  wait(2000);
  expect(retry()).toBeNull();
  expect(onLoadEnd.mock.calls.map(([{ isFirst }]) => isFirst)).toEqual([true, false, true]);
});
