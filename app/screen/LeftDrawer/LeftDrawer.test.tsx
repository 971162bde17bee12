/*
 * Takes the part of the screen that owns the drawer: `publish` sends choices through
 * `GlobalNotification`, and `marked` reads the result from the rendered menu. The drawer is
 * mounted before each test, so it is already subscribed when the first choices arrive.
 */
import { act, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { GlobalNotification } from "@/common/GlobalNotification";
import type { LeftDrawerCurrent, LeftDrawerOptions } from "@/common/notificationChannels";
import type { Navigator } from "@/navigation/Navigator";
import { fakeNavigator, press } from "@tests/support/screens";
import { LeftDrawer } from "./LeftDrawer";

const closeDrawer = vi.fn<Navigator["closeDrawer"]>();

const options = ["全部客户", "已投客户", "营销线索客户"].map((title) => ({ title }));
/**
 * `record` is spread last, so a test can replace the title or the list as well as add `current`.
 */
const publish = (record: Partial<LeftDrawerOptions>) =>
  act(async () => GlobalNotification.updateLeftDrawerOptionsListeners({ title: "客户分类", options, ...record }));
const marked = () => dom.queryAllByRole("menuitemradio", { checked: true }).map(({ textContent }) => textContent);

beforeEach(() => {
  const navigator = fakeNavigator({ closeDrawer });
  render(<LeftDrawer navigator={navigator} />);
});

it("marks the picked entry, closes and notifies the screen", async () => {
  const picked = vi.fn<(current: LeftDrawerCurrent) => void>();
  const stop = GlobalNotification.addLeftDrawerCurrentListeners(picked);
  // The drawer starts with an empty list.
  expect(dom.queryAllByRole("menuitemradio")).toEqual([]);
  await publish({ current: { index: 0, option: options[0] } });
  dom.getByRole("heading", { name: "客户分类" });
  expect(marked()).toEqual(["全部客户"]);
  await press("营销线索客户", "menuitemradio");
  expect(marked()).toEqual(["营销线索客户"]);
  expect(closeDrawer).toHaveBeenCalledExactlyOnceWith({ animated: true });
  expect(picked.mock.calls).toEqual([[{ index: 2, option: options[2] }]]);
  stop();
});

it("keeps the marked position if a new list marks none, even after a shorter list", async () => {
  await publish({ current: { index: 2 } });
  // Without a `current`, index 2 stays in the state, but a list of two entries has nothing at that
  // position.
  await publish({ title: "团队", options: options.slice(0, 2) });
  expect(marked()).toEqual([]);
  // The full list is back, so the kept index 2 marks its third entry again.
  await publish({});
  expect(marked()).toEqual(["营销线索客户"]);
});
