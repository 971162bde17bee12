/*
 * Tests the order of the buttons in `Footer` and which of them react to a click.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Footer } from "./Footer";

it("shows the wide action first, and disables actions without `onPress`", () => {
  const [call, addTalk] = [vi.fn<() => void>(), vi.fn<() => void>()];
  const others = [{ title: "添加沟通", onPress: addTalk }, { title: "分享" }];
  const { rerender } = render(<Footer rightItemInfo={{ title: "13812345678", onPress: call }} leftItemInfo={others} />);
  // Clicks the disabled "分享" as well, which must have no effect.
  for (const button of dom.getAllByRole("button")) fireEvent.click(button);
  expect(dom.getAllByRole("button").map(({ textContent }) => textContent)).toEqual(["13812345678", "添加沟通", "分享"]);
  // Each handler ran once and without arguments, because `Footer` doesn't pass on the click event.
  expect([call.mock.calls, addTalk.mock.calls]).toEqual([[[]], [[]]]);

  rerender(<Footer rightItemInfo={{ title: "待上架" }} />);
  expect(dom.getByRole("button", { name: "待上架" })).toHaveProperty("disabled", true);
});
