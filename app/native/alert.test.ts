/*
 * Opens alerts and answers them through the page's buttons, reading the open ones from their
 * labels. The queue of waiting alerts outlives a test, so each test must end with none left.
 */
import { afterEach, expect, it, vi } from "vitest";
import { alert } from "./alert";
import { pressBackOnDialog } from "./modalDialog";

const shown = () => Array.from(document.querySelectorAll("[role=alertdialog]"), (dialog) => dialog.getAttribute("aria-label"));
const fail = () => {
  throw new Error("fails");
};
const press = (text: string) =>
  Array.from(document.querySelectorAll("button"))
    .find((button) => button.textContent === text)!
    .click();

afterEach(() => {
  // Answering one alert may show the next, so this repeats until the queue is empty.
  while (shown().length > 0) document.querySelector("button")!.click();
});

it("shows alerts one after the other, also when an answer asks again or fails", () => {
  alert("一", "", [{ text: "好", onPress: () => alert("三") }]);
  alert("二", "说明", [{ text: "不行", onPress: fail }]);
  expect(shown()).toEqual(["一"]);
  press("好");
  expect(shown()).toEqual(["二，说明"]);
  // 三 was queued when 一 was answered. It appears although this answer throws, because the next
  // alert is shown before `onPress` runs.
  expect(() => press("不行")).toThrow("fails");
  expect(shown()).toEqual(["三"]);
  press("确定");
  expect(shown()).toEqual([]);
});

it("closes without a button only when it may", () => {
  const onPress = vi.fn<() => void>();
  alert("", "必须回答", [{ text: "确定", onPress }], { cancelable: false });
  // True means that a dialog was open, not that it closed.
  expect(pressBackOnDialog()).toBe(true);
  document.querySelector("dialog")!.dispatchEvent(new Event("cancel", { cancelable: true }));
  document.querySelector("dialog")!.click();
  expect(shown()).toEqual(["必须回答"]);
  press("确定");

  alert("可以不答", "", [{ text: "确定", onPress }]);
  pressBackOnDialog();
  expect(shown()).toEqual([]);
  // The one call comes from the button of the first alert; the back key adds none.
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(pressBackOnDialog()).toBe(false);
});
