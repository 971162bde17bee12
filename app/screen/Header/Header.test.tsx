/*
 * Renders the header alone and checks which function a press reaches, when the item on the right
 * is enabled and how much width the title gets. `Navigator` is shared beyond a single render, so
 * the first test unsets it again at its end.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { Navigator as Handle } from "@/navigation/Navigator";
import { Navigator } from "../Navigator/Navigator";
import { Header } from "./Header";

it("goes back with `onPressLeft`, or else with its navigator or that of the last tab", () => {
  const [own, handed, last] = [vi.fn<() => void>(), vi.fn<() => void>(), vi.fn<() => void>()];
  const back = () => fireEvent.click(dom.getByRole("button", { name: "返回" }));
  const navigator = { pop: handed as () => void } as Handle;
  const { rerender } = render(<Header />);
  // Without props and before `Navigator.set`, this press must reach none of the three.
  back();
  Navigator.set({ pop: last as () => void } as Handle);
  back();
  rerender(<Header navigator={navigator} />);
  back();
  // `onPressLeft` wins even though a navigator is given too.
  rerender(<Header navigator={navigator} onPressLeft={own} />);
  back();
  expect([own, handed, last].map((way) => way.mock.calls.length)).toEqual([1, 1, 1]);
  Navigator.set(undefined);
});

it("enables the text on the right only with `rightState`, and keeps the title in the middle", () => {
  const save = vi.fn<() => void>();
  const { rerender } = render(<Header title="编辑客户" visibleLeftItem={false} rightTitle="保存" onPressRight={save} />);
  fireEvent.click(dom.getByRole("button", { name: "保存" }));
  expect(save).not.toHaveBeenCalled();
  rerender(<Header title="编辑客户" visibleLeftItem={false} rightTitle="保存" rightState onPressRight={save} customWidth={100} />);
  fireEvent.click(dom.getByRole("button", { name: "保存" }));
  expect(save).toHaveBeenCalledOnce();
  // Two cells of 70 plus the `customWidth` of 100 make 240. A custom width also sets `minWidth`
  // instead of `width`.
  expect(dom.getByRole("heading").style.minWidth).toBe("calc(100% - 240px)");
});

it("enables the icon on the right unless `rightState` is false", () => {
  const isOffered = () => !dom.getByRole<HTMLButtonElement>("button", { name: "编辑客户" }).disabled;
  const edit = { title: "客户信息", visibleLeftItem: false, rightIcon: "edit.svg", rightLabel: "编辑客户" };
  const { rerender } = render(<Header {...edit} />);
  // Without a `rightTitle`, `rightState` defaults to true.
  expect(isOffered()).toBe(true);
  rerender(<Header {...edit} rightState={false} />);
  expect(isOffered()).toBe(false);
});
