/*
 * Tests the base class of screens with real navigation instead of a fake navigator. Before each
 * test, a root page labelled 主页 starts in a rendered `NavigationView`; tests open more pages above
 * it and check which one is in front. Pages put themselves into `pages` by label, so that a test
 * can call their methods directly.
 */
import { act, fireEvent, render, screen as dom, within } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { deviceEvents } from "@/native/deviceEvents";
import { DeviceModule } from "@/native/DeviceModule";
import { display } from "@/native/display";
import { navigation } from "@/navigation/navigation";
import { NavigationView } from "@/navigation/NavigationView";
import { pressBack } from "@/navigation/pressBack";
import { store } from "@/store";
import { signIn } from "@tests/support/screens";
import { Header } from "./Header/Header";
import { Screen } from "./Screen";
import type { ScreenOptions } from "./ScreenOptions";

interface Params {
  label: string;
  options?: ScreenOptions;
  /**
   * The height that the page reports for its header, in place of the base's own value.
   */
  above?: number;
}

/**
 * The newest page with each label. Opening a label again replaces the entry, and closed pages stay
 * in it.
 */
const pages: Record<string, Page> = {};

class Page extends Screen<Params> {
  /**
   * A field, so each page counts its own calls.
   */
  override refreshContent = vi.fn<() => void>();

  constructor(props: Page["props"]) {
    super(props);
    // Compared with undefined, so that a height of 0 would count too.
    if (props.above !== undefined) this.renderHeaderHeight = () => props.above!;
    this.inital(props.options);
    pages[props.label] = this;
  }

  override renderBody() {
    return <p>{this.props.label}</p>;
  }
}

/** Doesn't call the base's `componentDidMount`. */
class PlainPage extends Page {
  override componentDidMount() {}
}

class FootedPage extends Page {
  static override readonly screenOptions: ScreenOptions = { showFooter: true };
}

const detail = screenName.EXAMPLE;
const page = (label: string) => pages[label]!;
/**
 * Layers behind the front one are inert, so this finds the text of the page that can be used.
 */
const inFront = () => document.querySelector(".layer:not([inert]) p")?.textContent;
/**
 * The async `act` also waits for updates that follow from promises, so a test can check the result
 * right after it.
 */
const run = (step: () => void) => act(async () => step());
const open = (from: string, label: string, params: Partial<Params> = {}) =>
  run(() => page(from).pushModal(detail, { label, ...params } as object));

// Names must be registered before a screen with that name starts. The `tabs` parameter, though
// empty, makes the root a tab, with a tab bar and no back button.
beforeEach(async () => {
  for (const name of [screenName.HOME, detail, screenName.DISCOVERY_DISPLAY_LINK]) navigation.register(name, Page, store, Provider);
  navigation.register(screenName.INVESTOR_ADD, PlainPage, store, Provider);
  navigation.register(screenName.INVESTOR_EDIT, FootedPage, store, Provider);
  render(<NavigationView />);
  await run(() => navigation.startSingleScreen({ screen: screenName.HOME, props: { label: "主页", tabs: [] } }));
});

it("draws a header with the title and a back button, which a tab doesn't have", async () => {
  expect(dom.queryByRole("button", { name: "返回" })).toBeNull();
  await open("主页", "银行卡", { options: { title: "银行卡" } });
  dom.getByRole("heading", { name: "银行卡" });
  await run(() => fireEvent.click(dom.getByRole("button", { name: "返回" })));
  expect(inFront()).toBe("主页");
  // There is nothing below the root, so going back must leave it in place.
  await run(() => page("主页").back());
  expect(inFront()).toBe("主页");
});

it("goes back in the newest tab if a header has no navigator", async () => {
  await open("主页", "银行卡");
  // This header stands outside the navigation. The search is limited to its container, because the
  // open page has a button with the same name.
  const { container } = render(<Header />);
  await run(() => fireEvent.click(within(container).getByRole("button", { name: "返回" })));
  expect(inFront()).toBe("主页");
});

it("shows the tab bar if it was opened as a tab, where the back key leaves the app", async () => {
  const exit = vi.spyOn(DeviceModule, "exit").mockReturnValue();
  dom.getByRole("tablist");
  // A page pushed above the tab keeps its back button despite `showTab`. The first back key closes
  // it, and only the second, on the tab itself, leaves the app.
  await open("主页", "银行卡", { options: { showTab: true } });
  dom.getByRole("button", { name: "返回" });
  await run(pressBack);
  expect(exit).not.toHaveBeenCalled();
  await run(pressBack);
  expect(exit).toHaveBeenCalledOnce();
});

// The columns are the name, the options, the page's own header height, the pixels taken from the
// body's container, and those that `bodyHeight` takes from the display. Header, tab bar and footer
// take 50 each, hence 150 for all three; an own header of 25 with a footer gives 75. Without a
// header the two numbers differ: `bodyHeight` still takes off 50.
it.each([
  ["a header", {}, undefined, 50, 50],
  ["no header", { showHeader: false }, undefined, 0, 50],
  ["tab bar and footer", { showTab: true, showFooter: true }, undefined, 150, 150],
  ["a header of its own", { showFooter: true }, 25, 75, 75],
])("makes room for %s", async (_, options, above, aroundBody, forTheScreen) => {
  await run(() => navigation.startSingleScreen({ screen: detail, props: { label: "详情", options, above } }));
  expect(dom.getByText("详情").closest<HTMLElement>("[style*=calc]")?.style.height).toBe(`calc(100% - ${aroundBody}px)`);
  expect(page("详情").bodyHeight()).toBe(display.height - forTheScreen);
});

it("renders again when the phone is unfolded, because charts and pictures are drawn for a certain width", async () => {
  const draw = vi.spyOn(page("主页"), "render");
  // Changed before the event, so that whatever handles it reads the new width.
  vi.spyOn(display, "width", "get").mockReturnValue(700);
  await run(() => window.dispatchEvent(new Event("resize")));
  expect(draw).toHaveBeenCalled();
});

// The footer comes from the class and the title from the parameters; neither may displace the
// other.
it("combines its static options with those that depend on the parameters", async () => {
  await run(() =>
    navigation.startSingleScreen({ screen: screenName.INVESTOR_EDIT, props: { label: "详情", options: { title: "王建国" } } }),
  );
  expect(page("详情").state).toMatchObject({ showFooter: true, title: "王建国" });
});

it("accepts another `screenName` among its parameters, unless `runAfterInteractions` is false", async () => {
  // The title 添加客户 belongs to the lent name, which shows that the parameter won. With false, the
  // second page gets its real name again, and `page` finds that one because both share a label.
  const lent = { label: "详情", screenName: screenName.INVESTOR_ADD };
  await run(() => page("主页").pushModal(detail, lent));
  expect(page("详情").getTitle()).toBe("添加客户");
  await run(() => page("主页").pushModal(detail, lent, false));
  expect(page("详情").props).toMatchObject({ screenName: detail, showType: "push-pop" });
});

it("is replaced by the screen that it opens if it closes right afterwards", async () => {
  await open("主页", "旧");
  // Both calls run in one step, before the new page has settled. A single back key then leads to
  // 主页, so the old page is no longer in between.
  await run(() => {
    page("旧").pushModal(detail, { label: "新" } as object);
    page("旧").back();
  });
  expect(inFront()).toBe("新");
  await run(pressBack);
  expect(inFront()).toBe("主页");
});

it("closes itself once and only while it is in front, also after a toast", async () => {
  vi.useFakeTimers();
  await open("主页", "客户");
  await open("客户", "详情");
  // This page is behind 详情, so its call must do nothing.
  await run(() => page("客户").back());
  expect(inFront()).toBe("详情");
  // Three requests to close, two now and one when the toast ends, may close just one page.
  // Otherwise 客户 would be gone as well.
  await run(() => {
    page("详情").showToast("保存成功", () => page("详情").back());
    page("详情").back();
    page("详情").back();
  });
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(inFront()).toBe("客户");

  // The second toast replaces the first, whose action still runs.
  await run(() => {
    page("客户").showToast("保存成功", () => page("客户").back());
    page("主页").showToast("已复制");
  });
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(inFront()).toBe("主页");
});

it("passes the back key to the screen in front, which first closes its sheet", async () => {
  await open("主页", "详情");
  const remove = vi.fn<() => void>();
  const askToRemove = () => run(() => page("详情").showActionSheet({ choices: [{ name: "删除附件", onPress: remove }] }));
  await askToRemove();
  // The back key closes the sheet without running a choice, and the page stays.
  await run(pressBack);
  expect(remove).not.toHaveBeenCalled();
  await askToRemove();
  fireEvent.click(dom.getByRole("button", { name: "删除附件" }));
  // The choice is still in the document after the first click, so a second one reaches it, but the
  // action must run only once.
  fireEvent.click(dom.getByText("删除附件"));
  expect(remove).toHaveBeenCalledOnce();
  expect(inFront()).toBe("详情");
  await run(pressBack);
  expect(inFront()).toBe("主页");
});

it("returns to the root, and ends its timers and subscriptions", async () => {
  const stop = vi.fn<() => void>();
  const late = vi.fn<() => void>();
  await open("主页", "客户");
  await open("客户", "详情");
  page("详情").onUnmount(stop);
  // Due at once, so it would run within the 5 ms wait below if closing the page didn't cancel it.
  page("详情").later(0, late);
  await run(() => page("详情").backToRoot());
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(inFront()).toBe("主页");
  expect(stop).toHaveBeenCalledOnce();
  expect(late).not.toHaveBeenCalled();
});

it("shows no alerts once another root has replaced it, as after a sign-out", async () => {
  // Kept because the page is about to be replaced, while code that still holds it may call it
  // later.
  const old = page("主页");
  await run(() => navigation.startSingleScreen({ screen: screenName.HOME, props: { label: "登录" } }));
  old.showAlert("客户已被认领");
  old.showAlertOnlyOK("客户已被认领");
  expect(dom.queryByRole("alertdialog")).toBeNull();
});

it("opens a link from outside once, above the screen in front, and only a web address", async () => {
  await open("主页", "详情");
  // Spying on the prototype records calls from both open pages. The contexts then show that only
  // the one in front reacted, and the calls that the `javascript:` address was ignored.
  const push = vi.spyOn(Screen.prototype, "pushModal");
  await run(() => deviceEvents.emit("hyperlink", { url: "javascript:alert(1)" }));
  await run(() => deviceEvents.emit("hyperlink", { url: "https://www.example.com/" }));
  expect(push.mock.calls).toEqual([[screenName.DISCOVERY_DISPLAY_LINK, { title: "", uri: "https://www.example.com/" }]]);
  expect(push.mock.contexts).toEqual([page("详情")]);
});

// The second name belongs to the page that skips the base's `componentDidMount`, so the adviser
// must reach the state without that method.
it.each([detail, screenName.INVESTOR_ADD])("has the adviser in its state soon after it has mounted: %s", async (name) => {
  await signIn();
  await run(() => page("主页").pushModal(name, { label: "详情" } as object));
  expect(page("详情").state.user?.name).toBe("林晓峰");
});

it("shows a refresh button in place of the body without a network", async () => {
  await open("主页", "详情", { options: { showNoNetworkTip: true } });
  // The label is the page's body, so its absence shows that the tip replaces the body rather than
  // covering it.
  expect(dom.queryByText("详情")).toBeNull();
  fireEvent.click(dom.getByRole("button", { name: "刷新" }));
  expect(page("详情").refreshContent).toHaveBeenCalledOnce();
});
