import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { Bang } from "./Bang";

const told = vi.fn<(what: string) => void>();
const button = () => screen.getByRole("button", { name: "赞" });

beforeEach(() => {
  told.mockReset();
  const tell = (what: string) => () => told(what);
  render(
    <Bang layout={{ x: 0, y: 0 }} onPressIn={tell("in")} onPressOut={tell("out")} onPress={tell("press")}>
      赞
    </Bang>,
  );
});

it.each<[string, end: (held: Element) => void, heard: string[]]>([
  ["was lifted there", (held) => fireEvent.pointerUp(held), ["in", "out", "press"]],
  ["was lifted elsewhere", (held) => fireEvent.pointerUp(held, { clientY: 100 }), ["in", "out"]],
  ["has begun to scroll", (held) => fireEvent.pointerCancel(held), ["in", "out"]],
])("cheers while it is held, and tells of a finger that %s", (_case, end, heard) => {
  fireEvent.pointerDown(button());
  screen.getByAltText("连赞1次");
  end(button());
  // What a short touch brings behind it.
  fireEvent.click(button(), { detail: 1 });
  expect(told.mock.calls.flat()).toEqual(heard);
});

it("is pressed by a keyboard, too", () => {
  fireEvent.click(button(), { detail: 0 });
  expect(told.mock.calls.flat()).toEqual(["press"]);
});
