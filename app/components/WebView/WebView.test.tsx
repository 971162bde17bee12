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
  // The frames load nothing here, and say so.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  showModal = vi.spyOn(navigation, "showModal").mockImplementation(() => {});
});

/** A frame whose page keeps silent, and what is posted into it. */
function open(props: WebViewProps, container?: HTMLElement) {
  const view = render(<WebView handleMessage={handleMessage} {...props} />, { container });
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  const page = { postMessage: vi.fn<(text: string, receiver: string) => void>() };
  Object.defineProperty(frame, "contentWindow", { value: page });
  const say = (message: unknown, origin = site, source: unknown = page) => {
    const data = typeof message === "string" ? message : JSON.stringify(message);
    const event = Object.assign(new Event("message"), { data, origin, source });
    act(() => void window.dispatchEvent(event));
  };
  const change = (changed: WebViewProps) => view.rerender(<WebView handleMessage={handleMessage} {...props} {...changed} />);
  return { frame, page, say, change, posted: () => page.postMessage.mock.calls.map(([text, receiver]) => [JSON.parse(text), receiver]) };
}

it("hears only its own frame, from the origin of the page that was opened, and only messages", () => {
  const { say } = open({ source: { uri: `${site}/a` }, tag: "news" });
  const message = { type: "shareState", data: { disableShare: false } };
  say(message, "https://elsewhere.example");
  say(message, site, window);
  say(message, site, null);
  for (const text of ["", "{", "null", "[]", '"text"', '{"data":1}', '{"type":5}']) say(text);
  expect(handleMessage).not.toHaveBeenCalled();
  say(message);
  expect(handleMessage.mock.calls).toEqual([[{ ...message, tag: "news" }]]);
});

it("takes messages that are named, and the type of one that has both", () => {
  const { say } = open({ source: { uri: `${site}/a` } });
  say({ name: "navState", data: { canGoBack: true } });
  say({ type: "policy", name: "王建国" });
  expect(handleMessage.mock.calls.map(([{ type }]) => type)).toEqual(["navState", "policy"]);
});

it("answers to that origin alone, and keeps what comes from the app's own address from its storage", () => {
  const foreign = open({ source: `${site}/a` });
  fireEvent.load(foreign.frame);
  expect(foreign.posted()).toEqual([[{ event: "content", width: expect.any(Number) }, site]]);
  expect(foreign.frame.getAttribute("sandbox")).toContain("allow-same-origin");
  cleanup();
  for (const props of [{ source: { uri: `${location.origin}/a` } }, { data: { content: "<p>" } }]) {
    expect(open(props).frame.getAttribute("sandbox")).not.toContain("allow-same-origin");
    cleanup();
  }
});

it("keeps what somebody has uploaded from what the enterprise's pages know, and foreign pages from showing dialogs", () => {
  const own = "https://own.example";
  env.kro = { ...env.kro, baseH5: own };
  env.aliyun.cdn = `${own}/oss/tavix`;
  const rightsOf = (uri: string) => {
    const rights = open({ source: { uri } }).frame.getAttribute("sandbox")!;
    cleanup();
    return ["same-origin", "popups-to-escape-sandbox", "modals"].filter((right) => rights.includes(right));
  };
  expect(rightsOf(`${own}/policylist`)).toEqual(["same-origin", "popups-to-escape-sandbox", "modals"]);
  for (const path of ["/oss/tavix/html/1.html", "//%6Fss/tavix/1.html", "/share/assistant?value=1"])
    expect(rightsOf(own + path)).toEqual([]);
  expect(rightsOf("https://elsewhere.example/")).toEqual(["same-origin", "popups-to-escape-sandbox"]);
});

it("hands the content over when the page stands, and again only when its values change", () => {
  const { frame, change, posted } = open({ data: { description: "一" } });
  change({ data: { description: "二" } });
  expect(posted()).toEqual([]);
  fireEvent.load(frame);
  change({ data: { description: "二" } });
  change({ data: { description: "三" } });
  expect(posted().map(([{ data }]) => data.description)).toEqual(["二", "三"]);
});

it("draws the text of the page that was named last, whichever comes last", async () => {
  const replies: Record<string, () => void> = {};
  vi.spyOn(api, "readArticlePage").mockImplementation((uri) => new Promise((reply) => (replies[uri] = () => reply(`${uri} %u4f60`))));
  const { frame, change, posted } = open({ type: "uri" });
  fireEvent.load(frame);
  for (const uri of ["/1", "/2"]) change({ data: { uri } });
  await act(async () => ["/2", "/1"].forEach((uri) => replies[uri]!()));
  expect(posted().map(([{ data }]) => data)).toEqual([{ uri: "/2", description: "/2 你" }]);
});

it("takes the height that the page reports before its owner hears of it", () => {
  const heights: string[] = [];
  const { frame, say } = open({ data: {}, onHeightChange: (height) => heights.push(`${height} ${frame.parentElement!.style.height}`) });
  for (const height of [120, 80]) say({ type: "height", data: { height } }, "null");
  expect(heights).toEqual(["120 120px", "80 80px"]);
});

it("opens links and pictures of the web, and no other addresses", () => {
  const { frame, say, change } = open({ data: {} });
  const touch = (message: object) => {
    frame.focus();
    say(message, "null");
  };
  const link = (url: unknown) => touch({ type: "hyperlink", data: { url } });
  for (const url of ["javascript:alert(1)", "file:///a", "/a", undefined]) link(url);
  touch({ type: "img", data: { uris: ["javascript:1"], index: 0 } });
  expect(showModal).not.toHaveBeenCalled();

  link(`${site}/b`);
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

it("lets a page open one thing for each touch in it, and what a button of the app's has asked for", () => {
  const userActivation = { isActive: false };
  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: userActivation } }));
  let view: WebViewHandle | null = null;
  const { frame, say } = open({ source: { uri: `${site}/a` }, ref: (handle) => void (view = handle) });
  const heard = () => {
    handleMessage.mockClear();
    for (const type of ["getShare", "openWebPage", "openWebPage", "changeDocTitle"]) say({ type });
    return handleMessage.mock.calls.map(([{ type }]) => type);
  };
  // A page can take the focus by itself.
  frame.focus();
  expect(heard()).toEqual(["changeDocTitle"]);
  userActivation.isActive = true;
  expect(heard()).toEqual(["getShare", "changeDocTitle"]);
  expect(heard()).toEqual(["changeDocTitle"]);
  view!.sendMessage({ event: "getShareData" });
  expect(heard()).toEqual(["getShare", "changeDocTitle"]);
  // The last opening uses the tap up only now, and no tap would count for a second.
  vi.unstubAllGlobals();
});

it("takes no tap that has closed another screen, or was on the app's title bar, for a touch in the page", async () => {
  const userActivation = { isActive: true };
  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: userActivation } }));
  vi.spyOn(window, "postMessage").mockImplementation(() => void (userActivation.isActive = false));
  const layer = document.createElement("div");
  layer.dataset.screen = "a";
  layer.setAttribute("inert", "");
  const { frame, say } = open({ source: { uri: `${site}/a` } }, document.body.appendChild(layer));
  const asks = () => {
    handleMessage.mockClear();
    frame.focus();
    say({ type: "openWebPage" });
    return handleMessage.mock.calls.length;
  };
  layer.removeAttribute("inert");
  await act(async () => {});
  expect(asks()).toBe(0);
  userActivation.isActive = true;
  expect(asks()).toBe(1);
  userActivation.isActive = true;
  fireEvent.pointerUp(layer);
  expect(asks()).toBe(0);
  layer.remove();
});

it.each([
  ["has closed", cleanup],
  ["lies under another screen", () => document.querySelector("[data-screen]")!.setAttribute("inert", "")],
])("keeps no tap from the next page once the one before %s", async (_, leave) => {
  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: { isActive: false } } }));
  const layer = document.createElement("div");
  layer.dataset.screen = "a";
  open({ source: { uri: `${site}/a` } }, document.body.appendChild(layer));
  fireEvent.pointerUp(layer);
  await act(async () => leave());
  layer.remove();

  vi.stubGlobal("navigator", Object.create(navigator, { userActivation: { value: { isActive: true } } }));
  const { frame, say } = open({ data: {} });
  frame.focus();
  say({ type: "hyperlink", data: { url: `${site}/b` } }, "null");
  expect(showModal).toHaveBeenCalledOnce();
});

it("hears of a new title from a page, and not of each script that it loads", async () => {
  const said = vi.fn<(text: string) => void>();
  const page = { parent: { postMessage: said }, postMessage() {}, addEventListener() {} };
  // oxlint-disable-next-line no-new-func -- as the page that includes it does
  new Function("window", bridgeScript)(page);
  const add = async (tag: string, textContent = "") => {
    document.head.append(Object.assign(document.createElement(tag), { textContent }));
    await Promise.resolve();
    return said.mock.calls.length;
  };
  document.dispatchEvent(new Event("DOMContentLoaded"));
  expect([await add("style"), await add("title", "保单")]).toEqual([1, 2]);
  expect(JSON.parse(said.mock.lastCall![0])).toMatchObject({ type: "address", data: { title: "保单" } });
});

it("opens no address that isn't one of the web", () => {
  render(<WebView source={{ uri: "javascript:alert(1)" }} />);
  expect(dom.queryByTitle("网页内容")).toBeNull();
  dom.getByText("这个网页地址无法打开");
});

it("knows the way back through a page's links", () => {
  const history = new PageHistory();
  const [first, second, third] = ["/1", "/2", "/3"].map((path) => site + path);
  for (const address of [first, first, second]) history.arrive(address);
  history.arrive(third, true);
  history.arrive("javascript:alert(1)");
  expect(history.goBack()).toBe(first);
  history.arrive(first);
  expect([history.canGoBack, history.goBack()]).toEqual([false, undefined]);

  // It would go on there again.
  history.arrive(second);
  history.arrive(third, false, false);
  expect([history.goBack(), history.canGoBack]).toEqual([first, false]);

  // Nor does it keep anybody who is leaving.
  for (const address of [second, third, second, third, first]) history.arrive(`${address}?${performance.now()}`);
  history.goBack();
  history.arrive(second, false, false);
  expect(history.canGoBack).toBe(false);

  // The browser's own back button moves the page, too.
  for (const address of [first, second]) history.arrive(address);
  expect(history.canGoBack).toBe(false);
});

it("offers to open a page again that says nothing, sooner once it has loaded, until that is declined", () => {
  vi.useFakeTimers();
  const onLoadEnd = vi.fn<NonNullable<WebViewProps["onLoadEnd"]>>();
  const { frame } = open({ source: { uri: `${site}/a` }, onLoadEnd });
  const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  const retry = () => dom.queryByRole("button", { name: "点击重试" });
  wait(2000);
  expect(retry()).toBeNull();
  for (let page = 0; page < 2; page++) fireEvent.load(frame);
  wait(2000);
  fireEvent.click(retry()!);
  const fresh = dom.getByTitle("网页内容");
  expect(fresh).not.toBe(frame);
  wait(global.TIME_OUT_MS);
  fireEvent.click(dom.getByRole("button", { name: "关闭提示" }));
  fireEvent.load(fresh);
  wait(2000);
  expect(retry()).toBeNull();
  expect(onLoadEnd.mock.calls.map(([{ isFirst }]) => isFirst)).toEqual([true, false, true]);
});
