/*
 * Checks how the morning paper's day is written, and how its row behaves when data is loaded
 * again. The server's call is replaced by a spy whose reply changes between the steps, so their
 * order matters.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/common";
import type { Headline } from "@/net/records/Headline";
import { HomeHeadline } from "./HomeHeadline";
import { paperDay } from "./HomeHeadline";

it.each([
  ["2024-12-29T08:00:00", "12月29日 | 星期日"],
  ["2024-03-07T23:30:00Z", "03月07日 | 星期四"],
  ["2024-03-07", "03月07日 | 星期四"],
  ["", ""],
  [undefined, ""],
])("shows the day of %j as %j", (time, day) => {
  expect(paperDay(time)).toBe(day);
});

it("keeps the paper after a failed reload, and disappears if there is none any more", async () => {
  const paper: Headline = { id: 7, title: "早报", shareNumber: 0 };
  const load = vi.spyOn(api, "getLatestHeadline").mockResolvedValue({ success: true, param: { headline: paper } });
  const [onPress, callback] = [vi.fn<(headline: Headline) => void>(), vi.fn<(kind: string) => void>()];
  const ref: { current: { refreshData: () => Promise<unknown> } | null } = { current: null };
  const { container } = render(<HomeHeadline ref={ref} onPress={onPress} callback={callback} />);
  // `act` waits for the reload and the rendering that follows, so the text can be compared right
  // afterwards.
  const refresh = () => act(async () => ref.current?.refreshData());

  fireEvent.click(await dom.findByRole("button"));
  expect(onPress).toHaveBeenCalledExactlyOnceWith(paper);
  // `paper` has no time and no `investorNumber`, so the day is empty and the customers count as 0.
  const shown = "早报今日0位理财师已转发 | 累计获客0位";
  expect(container.textContent).toBe(shown);
  load.mockResolvedValue({ success: false });
  await refresh();
  expect(container.textContent).toBe(shown);
  load.mockResolvedValue({ success: true, param: {} });
  await refresh();
  expect(container.innerHTML).toBe("");
  // One call for the first load, one for the failed reload and one for the reload without a paper.
  expect(callback.mock.calls).toEqual([["headline"], ["headline"], ["headline"]]);
});
