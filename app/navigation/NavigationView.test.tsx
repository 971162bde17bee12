/*
 * Tests the rendered view together with the real navigation, from a command or a key press to the
 * text in the front layer. Each mounted `Page` stores its navigator under its label and logs its
 * events, so a test can act as that screen and then check what happened. The navigation state
 * outlives a test, so `beforeEach` starts a new root with two tabs.
 */
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { useEffect, useState } from "react";
import { Provider, useSelector } from "react-redux";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { navigation } from "./navigation";
import { NavigationView } from "./NavigationView";
import type { Navigator } from "./Navigator";
import { pressBack } from "./pressBack";
import type { StandIn } from "./registry";

const store = configureStore({ reducer: () => ({ adviser: "林晓" }) });
const navigators: Record<string, Navigator> = {};
let events: string[] = [];

interface Props {
  navigator: Navigator;
  label: string;
  listens?: boolean;
}

/**
 * A click makes the next render throw, which simulates a crash. With `listens` false the page has
 * no listener, so the back key may close it.
 */
function Page({ navigator, label, listens = true }: Props) {
  const adviser = useSelector((state: { adviser: string }) => state.adviser);
  const [broken, setBroken] = useState(false);
  useEffect(() => {
    navigators[label] = navigator;
    return listens ? navigator.onEvent(({ id }) => events.push(`${label} ${id}`)) : undefined;
  }, [navigator, label, listens]);
  if (broken) throw new Error("broken");
  return <button onClick={() => setBroken(true)}>{`${label} ${adviser}`}</button>;
}

const page = (label: string, listens?: boolean) => ({ screen: screenName.INVESTOR_DETAIL, props: { label, listens } });
/**
 * A layer out of reach is `inert`, so this finds the text of the first layer that accepts input.
 */
const frontText = () => document.querySelector(".layer:not([inert])")?.textContent;
/**
 * The asynchronous `act` also flushes effects and microtasks, such as a call queued by
 * `afterTransition`, before the test goes on.
 */
const run = (step: () => void) => act(async () => step());

// Only the first tab is visited, so `navigators` gets no new entry for "客户" until a test switches
// to it.
beforeEach(async () => {
  navigation.register(screenName.INVESTOR_DETAIL, Page, store, Provider);
  navigation.register(screenName.HOME, Page, store, Provider);
  render(<NavigationView />);
  await run(() => navigation.startTabs({ tabs: [{ screen: screenName.HOME, props: { label: "主页" } }, page("客户")] }));
  // Drops the events of the start. The listeners read the variable when an event arrives, so they
  // write to the new array.
  events = [];
});

it("shows a stand-in while a screen's code loads, and sends didAppear after that", async () => {
  // Only the first load fails. The retry gets the promise below, which stays pending until the
  // test calls `arrive`.
  const load = vi.fn<() => Promise<typeof Page>>().mockRejectedValueOnce(new Error("offline"));
  const standIn: StandIn = ({ hasFailed, onRetry }) => <button onClick={onRetry}>{hasFailed ? "重试" : "加载中"}</button>;
  navigation.registerOnDemand(screenName.INVESTOR_ADD, { onDemand: { load, standIn } }, store, Provider);

  await run(() => navigators["主页"]?.push({ screen: screenName.INVESTOR_ADD, props: { label: "添加" } }));
  // The placeholder satisfies the compiler. The promise's executor runs synchronously and replaces
  // it with the real `resolve`.
  let arrive = (_page: typeof Page) => {};
  load.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await run(() => fireEvent.click(dom.getByText("重试")));
  expect(frontText()).toBe("加载中");
  expect(events).toEqual(["主页 willDisappear", "主页 didDisappear"]);
  await run(() => arrive(Page));
  expect(frontText()).toBe("添加 林晓");
  expect(events.at(-1)).toBe("添加 didAppear");
  await run(() => navigators["添加"]?.pop());
});

describe("NavigationView", () => {
  it("renders each screen once, inside the provider, and keeps covered ones mounted but inert", async () => {
    await run(() => navigators["主页"]?.push(page("详情")));
    expect(frontText()).toBe("详情 林晓");
    expect(dom.getByText("主页 林晓").closest(".layer")?.hasAttribute("data-covered")).toBe(true);
    await run(() => navigators["详情"]?.pop());
    expect(frontText()).toBe("主页 林晓");
    expect(dom.queryByText("详情 林晓")).toBeNull();
  });

  it("notifies screens and observers when screens appear and disappear", async () => {
    const seen: string[] = [];
    const stop = navigation.onVisibility({
      didAppear: ({ screen, command }) => seen.push(`+${screen} ${command}`),
      didDisappear: ({ screen, command }) => seen.push(`-${screen} ${command}`),
    });
    await run(() => navigators["主页"]?.push(page("详情")));
    await run(() => navigators["详情"]?.pop());
    stop();
    // The observer has been removed, so this switch adds to `events` but not to `seen`.
    await run(() => navigators["主页"]?.switchToTab(1));
    expect(events.join(", ")).toBe(
      "主页 willDisappear, 主页 didDisappear, 详情 didAppear, " +
        "详情 willDisappear, 详情 didDisappear, 主页 didAppear, " +
        "主页 willDisappear, 主页 didDisappear, 客户 didAppear",
    );
    // Observers get the registered name of a screen, while `events` uses the labels of the test.
    expect(seen).toEqual(["-home push", "+investor.detail push", "-investor.detail pop", "+home pop"]);
  });

  it("passes the back key to the front screen, and closes one without listeners", async () => {
    await run(() => navigators["主页"]?.showModal(page("模态", false)));
    // The upper screen listens, so the first press only reaches it as an event. After it is
    // popped, the second press finds the modal without listeners and closes it.
    await run(() => navigators["模态"]?.push(page("上层")));
    await run(pressBack);
    expect(events.at(-1)).toBe("上层 backPress");
    expect(frontText()).toBe("上层 林晓");
    await run(() => navigators["上层"]?.pop());
    await run(pressBack);
    expect(frontText()).toBe("主页 林晓");
  });

  it("replaces a screen that closes itself and pushes another one", async () => {
    await run(() => navigators["主页"]?.push(page("旧")));
    await run(() => {
      // The callback runs asynchronously, so `pop` comes first although it is written second. The
      // navigator of the closed screen can still push.
      navigation.afterTransition(() => navigators["旧"]?.push(page("新")));
      navigators["旧"]?.pop();
    });
    expect(frontText()).toBe("新 林晓");
    await run(() => navigators["新"]?.pop());
    expect(frontText()).toBe("主页 林晓");
  });

  it("ignores commands of screens whose root has been replaced", async () => {
    // Keeps the navigator of the first root, because its screen is gone once "登录" has started.
    const old = navigators["主页"];
    await run(() => navigation.startSingleScreen(page("登录")));
    await run(() => old?.showModal(page("迟到")));
    expect(frontText()).toBe("登录 林晓");
  });

  it("shows a button to close a crashed screen, or to render it again", async () => {
    // React logs errors that a boundary catches, which would clutter the output.
    vi.spyOn(console, "error").mockImplementation(() => {});
    await run(() => navigators["主页"]?.push(page("详情")));
    await run(() => fireEvent.click(dom.getByText("详情 林晓")));
    expect(frontText()).toContain("页面出错了");
    await run(() => fireEvent.click(dom.getByRole("button", { name: "返回" })));
    // A tab's first screen can't be closed, so its button offers to render it again. `Page` was
    // unmounted by the crash, so it starts with `broken` false.
    await run(() => fireEvent.click(dom.getByText("主页 林晓")));
    await run(() => fireEvent.click(dom.getByRole("button", { name: "重试" })));
    expect(frontText()).toBe("主页 林晓");
  });

  it("keeps the lock in front, even if it crashes or has no listeners", async () => {
    vi.spyOn(console, "error").mockImplementation(() => {});
    // The press can't close the lock, so it goes on to `history.back`, which is replaced to record
    // the call without navigating.
    const leave = vi.spyOn(history, "back").mockImplementation(() => {});
    await run(() => navigation.showModal({ ...page("锁", false), style: { staysInFront: true } }));
    await run(pressBack);
    await run(() => navigation.dismissModal());
    expect(frontText()).toBe("锁 林晓");
    expect(leave).toHaveBeenCalled();
    await run(() => fireEvent.click(dom.getByText("锁 林晓")));
    expect(dom.queryByRole("button", { name: "返回" })).toBeNull();
    await run(() => fireEvent.click(dom.getByRole("button", { name: "重试" })));
    expect(frontText()).toBe("锁 林晓");
    // Only the lock's own navigator closes it. `navigation.dismissModal` above had no effect.
    await run(() => navigators["锁"]?.dismissModal());
    expect(frontText()).toBe("主页 林晓");
  });
});
