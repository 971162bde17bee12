import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Grid } from "./Grid";

it("shows the number of unread items up to 99, and reports the pressed tile", () => {
  const onItemPress = vi.fn<(tile: object, index: number) => void>();
  const data = [0, 99, 100].map((unReadNum) => ({ title: "预约", unReadNum }));
  render(<Grid data={data} count={5} onItemPress={onItemPress} />);
  const tiles = dom.getAllByRole("button");
  expect(tiles.map(({ textContent }) => textContent)).toEqual(["预约", "预约99", "预约99+"]);
  fireEvent.click(tiles[1]!);
  expect(onItemPress).toHaveBeenCalledExactlyOnceWith(data[1], 1);
});
