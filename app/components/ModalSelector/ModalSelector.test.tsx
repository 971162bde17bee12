/*
 * Drives a `ModalSelector` through its handle and through taps, and checks the content of the
 * dialog and the calls of the callbacks. Fake timers replace the wait for the slide, so a test
 * decides when the sheet has gone. The handle and `onCancel` are shared by the tests, and the mock
 * is cleared before each one.
 */
import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { ModalSelector } from "./ModalSelector";
import type { Selector, SelectorProps } from "./Selector";

let sheet: Selector;
const onCancel = vi.fn<() => void>();

function draw(props: Partial<SelectorProps> = {}): void {
  // React calls the ref with null when it detaches the handle, and the last handle is then kept.
  render(<ModalSelector ref={(handle) => void (sheet = handle ?? sheet)} maskOpacity={0.5} onCancel={onCancel} {...props} />);
}

/**
 * The asynchronous `act` applies the state updates and effects of a step before the next one
 * begins.
 */
const run = (step: () => void) => act(async () => step());
const slideOut = () => run(() => vi.advanceTimersByTime(300));
/**
 * The mask is the element just before the dialog. `hidden` also finds a dialog that is hidden from
 * the accessibility tree, as it may be while it slides out.
 */
const tapBeside = () => run(() => fireEvent.click(dom.getByRole("dialog", { hidden: true }).previousElementSibling!));
const shown = () => dom.queryByRole("dialog", { hidden: true })?.textContent;

beforeEach(() => {
  vi.useFakeTimers();
  onCancel.mockClear();
});

it("ignores further sheets until the current one has slid out", async () => {
  draw();
  // All three calls come before the next render. The null content is refused, the second call
  // opens the sheet, and the third finds it open and is ignored.
  await run(() => {
    sheet.showOnBottom({ component: null });
    sheet.showOnBottom({ component: "评分" });
    sheet.showOnCenter({ component: "日历" });
  });
  expect(shown()).toBe("评分");
  await run(() => sheet.refreshComponent("谢谢您的评分"));
  expect(shown()).toBe("谢谢您的评分");

  // The callback opens another sheet, which works only because the current one is cleared before
  // the callbacks run.
  const next = vi.fn<() => void>(() => sheet.showOnTop({ component: "日历" }));
  await run(() => sheet.hide(next));
  expect(next).not.toHaveBeenCalled();
  await slideOut();
  expect(next).toHaveBeenCalledOnce();
  expect(shown()).toBe("日历");
  expect(onCancel).not.toHaveBeenCalled();
});

it("calls onCancel once for several taps beside the sheet", async () => {
  draw();
  const [first, second] = [vi.fn<() => void>(), vi.fn<() => void>()];
  await run(() => sheet.showOnBottom({ component: "分享", cancelable: true }));
  // This call starts the slide and reports the cancellation. The tap and the second `cancel` come
  // while the sheet is leaving, so they don't report it again, but `second` still joins the queue
  // and runs at the end.
  await run(() => sheet.cancel(first));
  await tapBeside();
  await run(() => sheet.cancel(second));
  await slideOut();
  expect(sheet.isShow()).toBe(false);
  expect([onCancel, first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});

it("stays open if it can't be cancelled", async () => {
  draw();
  const callback = vi.fn<() => void>();
  await run(() => sheet.showOnCenter({ component: "请先评测" }));
  await tapBeside();
  // `cancel` returns before it stores the callback, so `callback` doesn't run later either, when
  // `hide` closes the sheet.
  await run(() => sheet.cancel(callback));
  await slideOut();
  expect(shown()).toBe("请先评测");
  await run(() => sheet.hide());
  await slideOut();
  expect(sheet.isShow()).toBe(false);

  cleanup();
  // Here the sheet itself is cancelable, and only `disabledTouchCancle` keeps the tap from closing
  // it.
  draw({ disabledTouchCancle: true });
  await run(() => sheet.showOnCenter({ component: "标签", cancelable: true }));
  await tapBeside();
  await slideOut();
  expect(sheet.isShow()).toBe(true);
  expect([onCancel, callback].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});
