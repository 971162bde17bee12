/*
 * Checks the text of the product row, its status mark and its press callback, with a fixed model
 * instead of a computed one.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Product } from "./Product";

const model = [
  ["5%", "100", "12个月"],
  ["收益率", "起投金额", "期限"],
] as const;
/**
 * Value and label alternate, because the row draws column by column.
 */
const figures = "5%收益率100起投金额12个月期限";

// Only 0, 1 and 2 have a mark colour. Without one, the status text is left out too.
it.each<[status: number | undefined, mark: string]>([
  [0, "预热中"],
  [1, "募集中"],
  [2, "募集结束"],
  [3, ""],
  [-1, ""],
  [undefined, ""],
])("marks status %s with %j", (status, mark) => {
  expect(render(<Product product={{ name: "稳盈", status }} model={model} />).container.textContent).toBe(`稳盈${mark}${figures}`);
});

// `enabled={false}` removes only the visible reaction, so the press must still arrive.
it("shows the review with `showRecommend`, and returns the pressed product", () => {
  const onPress = vi.fn<(product: object) => void>();
  const product = { name: "稳盈", productReview: "适合稳健型", id: 7 };
  const { container } = render(<Product product={product} model={model} showRecommend enabled={false} onPress={onPress} />);
  expect(container.textContent).toBe(`稳盈${figures} 点评：适合稳健型`);
  fireEvent.click(dom.getByRole("button"));
  expect(onPress).toHaveBeenCalledExactlyOnceWith(product);
});
