/*
 * Runs alerts through the real dialogs and layers, and reads the outcome from the page. The queue
 * of alerts belongs to the module and outlives a test, so each test has to leave it empty.
 */
import { afterEach, expect, it, vi } from "vitest";
import { alert } from "./alert";
import { cancelTopLayers, coverTopLayers, pressBackOnTopLayer } from "./topLayers";

/**
 * Closed dialogs stay in the page while the app is locked, so only `[open]` tells what is visible.
 * The label joins title and message with "，".
 */
const shown = () => Array.from(document.querySelectorAll("[role=alertdialog][open]"), (dialog) => dialog.getAttribute("aria-label"));
const fail = () => {
  throw new Error("fails");
};
const press = (text: string) =>
  Array.from(document.querySelectorAll("button"))
    .find((button) => button.textContent === text)!
    .click();

// Closing one alert may show the next, hence the loop.
afterEach(() => {
  while (shown().length > 0) document.querySelector("button")!.click();
});

it("shows alerts one after the other, even if a button opens another one or throws", () => {
  alert("一", "", [{ text: "好", onPress: () => alert("三") }]);
  alert("二", "说明", [{ text: "不行", onPress: fail }]);
  expect(shown()).toEqual(["一"]);
  press("好");
  // "三" was opened by the button of "一", but has to queue behind "二", which was already waiting.
  expect(shown()).toEqual(["二，说明"]);
  expect(() => press("不行")).toThrow("fails");
  expect(shown()).toEqual(["三"]);
  press("确定");
  expect(shown()).toEqual([]);
});

it("closes without a button only if it is cancelable", () => {
  const onPress = vi.fn<() => void>();
  alert("", "必须回答", [{ text: "确定", onPress }], { cancelable: false });
  expect(pressBackOnTopLayer()).toBe(true);
  // Stands for the Escape key. The click below hits the dialog itself, as a tap beside its content
  // does.
  document.querySelector("dialog")!.dispatchEvent(new Event("cancel", { cancelable: true }));
  document.querySelector("dialog")!.click();
  expect(shown()).toEqual(["必须回答"]);
  press("确定");

  alert("可以不答", "", [{ text: "确定", onPress }]);
  pressBackOnTopLayer();
  expect(shown()).toEqual([]);
  // The one call is from `press`. The back key closed the second alert without calling `onPress`,
  // as none of its buttons has the style "cancel".
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(pressBackOnTopLayer()).toBe(false);
});

it("hides alerts while the app is locked, except for those of the lock screen", () => {
  alert("一");
  const uncover = coverTopLayers();
  alert("二");
  expect(shown()).toEqual([]);
  // Covered alerts must not take the back key either.
  expect(pressBackOnTopLayer()).toBe(false);
  alert("忘记手势密码？", "", [{ text: "好" }], { isAboveLock: true });
  expect(shown()).toEqual(["忘记手势密码？"]);
  press("好");
  expect(shown()).toEqual([]);
  uncover();
  expect(shown()).toEqual(["一"]);
  press("确定");
  expect(shown()).toEqual(["二"]);
});

it("cancels all alerts when the adviser signs out, including waiting ones and those beneath the lock screen", () => {
  const answers: string[] = [];
  // Only the cancel button records an answer. The other one throws, so a wrong choice would show.
  const ask = (name: string) =>
    alert(
      name,
      "",
      [
        { text: "取消", style: "cancel", onPress: () => answers.push(name) },
        { text: "确定", onPress: fail },
      ],
      {
        cancelable: false,
      },
    );
  ask("一");
  ask("二");
  const uncover = coverTopLayers();
  ask("三");
  cancelTopLayers();
  uncover();
  // Only "一" was ever shown. The waiting alerts are answered too, in the order in which they were
  // opened.
  expect(answers).toEqual(["一", "二", "三"]);
  expect(document.querySelector("dialog")).toBeNull();
});

it("can be cancelled by its caller, also while it waits, but not after an answer", () => {
  const answers: string[] = [];
  const ask = (name: string) =>
    alert(name, "", [
      { text: "取消", style: "cancel", onPress: () => answers.push(`${name} 取消`) },
      { text: "确定", onPress: () => answers.push(`${name} 确定`) },
    ]);
  const [cancelFirst, cancelSecond, cancelThird] = ["一", "二", "三"].map(ask);
  // "二" is still waiting, so it is answered without being shown. Cancelling "一" then leads
  // straight to "三".
  cancelSecond!();
  cancelFirst!();
  expect(shown()).toEqual(["三"]);
  press("确定");
  // Has no effect, because "三" already has its answer.
  cancelThird!();
  expect(answers).toEqual(["二 取消", "一 取消", "三 确定"]);
  expect(shown()).toEqual([]);
});
