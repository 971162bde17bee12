/*
 * Checks the order in which a held button reports its events, for a finger that lifts, leaves or
 * scrolls, and for the keyboard. The button is rendered anew before each test, and all three
 * callbacks write to one shared mock, so that their order can be compared.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { Bang } from "./Bang";

const recorded = vi.fn<(what: string) => void>();
const button = () => screen.getByRole("button", { name: "赞" });

beforeEach(() => {
  recorded.mockReset();
  const record = (what: string) => () => recorded(what);
  render(
    <Bang layout={{ x: 0, y: 0 }} onPressIn={record("in")} onPressOut={record("out")} onPress={record("press")}>
      赞
    </Bang>,
  );
});

it.each<[string, end: (held: Element) => void, expected: string[]]>([
  ["was lifted there", (held) => fireEvent.pointerUp(held), ["in", "out", "press"]],
  ["was lifted elsewhere", (held) => fireEvent.pointerUp(held, { clientY: 100 }), ["in", "out"]],
  ["has begun to scroll", (held) => fireEvent.pointerCancel(held), ["in", "out"]],
])("counts a wave when pressed, and reports a finger that %s", (_case, end, expected) => {
  fireEvent.pointerDown(button());
  // This query throws if the caption is missing, so it also asserts that the first wave starts at
  // once.
  screen.getByAltText("连赞1次");
  end(button());
  // Browsers send a click after a short touch.
  fireEvent.click(button(), { detail: 1 });
  // The click with `detail` 1 must not add a second "press" after the one from the lifted finger.
  expect(recorded.mock.calls.flat()).toEqual(expected);
});

it("can be pressed by the keyboard", () => {
  // A click with `detail` 0 is how the keyboard presses a button. No pointer events come before
  // it, so neither "in" nor "out" is expected.
  fireEvent.click(button(), { detail: 0 });
  expect(recorded.mock.calls.flat()).toEqual(["press"]);
});
