import { afterEach, expect, it } from "vitest";
import { display } from "./display";

const frame = document.createElement("div");
frame.id = "frame";
const field = document.createElement("input");
document.body.append(frame, field);

function resize(width: number, height: number) {
  Object.defineProperties(frame, {
    clientWidth: { value: width, configurable: true },
    clientHeight: { value: height, configurable: true },
  });
  window.dispatchEvent(new Event("resize"));
  return [display.width, display.height];
}

afterEach(() => field.blur());

it("ignores the height of the keyboard, and follows every other change of size", () => {
  expect(resize(375, 667)).toEqual([375, 667]);
  field.focus();
  expect(resize(375, 380)).toEqual([375, 667]);
  // The phone is turned on its side with the keyboard open, and back.
  expect(resize(667, 150)).toEqual([667, 150]);
  expect(resize(667, 375)).toEqual([667, 375]);
  field.blur();
  expect(resize(375, 667)).toEqual([375, 667]);
  // The window on a computer is made lower.
  expect(resize(375, 500)).toEqual([375, 500]);
});
