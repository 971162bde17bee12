/*
 * Runs the headline card with a mocked request and a fixed date, and checks what it shows, when it
 * loads again and when it stays empty. Returning to the app is imitated through the document's
 * visibility, and a new day by moving the clock.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { type api, screenName } from "@/common";
import { invalidate } from "@/net/liveData";
import type { Headline } from "@/net/records/Headline";
import { mockCall } from "@tests/support/screens";
import { context, renderCard } from "../../engine/renderCard";
import { HeadlineCard } from "./HeadlineCard";

/**
 * Has no time zone, so it is read as local time and matches the local dates below. The zero must
 * appear as 0位.
 */
const paper: Headline = { id: 7, title: "消费板块回暖", timeLastUpdated: "2019-05-06T08:00:00.000", shareNumber: 0, investorNumber: 36 };
const load = vi.fn<typeof api.getLatestHeadline>();

beforeEach(() => {
  // Only Date is faked; with faked timers, the waiting of the test library could hang. Months
  // count from 0, so 4 is May.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(2019, 4, 6, 9) });
  mockCall("getLatestHeadline", load.mockReset());
});

/** Hides the app and shows it again. */
async function comeBack(): Promise<void> {
  // Both steps are needed for a change of state: first hidden, then visible again.
  for (const isHidden of [true, false]) {
    vi.spyOn(document, "hidden", "get").mockReturnValue(isHidden);
    await act(async () => void document.dispatchEvent(new Event("visibilitychange")));
  }
}

it("shows and opens the paper with its day, and updates the number of forwards", async () => {
  load.mockResolvedValue({ success: true, param: { headline: paper } });
  const { opened } = renderCard(HeadlineCard, { _name: "Headline" });
  const card = await dom.findByRole("button");
  expect(card.textContent).toBe("05-06 星期一消费板块回暖今日0位理财师已转发累计获客36位");
  fireEvent.click(card);
  expect(opened()).toEqual([[screenName.LEADS_HEADLINE, { context, id: 7 }]]);

  load.mockResolvedValue({ success: true, param: { headline: { ...paper, shareNumber: 1 } } });
  await act(async () => invalidate("getLatestHeadline"));
  // The same element is checked, so the update must not replace the card.
  expect(card.textContent).toContain("今日1位理财师已转发");
});

it("loads the new paper when the adviser returns on another day, until it is unmounted", async () => {
  load.mockResolvedValue({ success: true, param: { headline: paper } });
  const { unmount } = renderCard(HeadlineCard, { _name: "Headline" });
  await dom.findByText("消费板块回暖");
  await comeBack();
  // The paper is from the current day, so returning loads nothing.
  expect(load).toHaveBeenCalledOnce();

  vi.setSystemTime(new Date(2019, 4, 7, 8));
  // After a failure the old paper stays. It is still outdated, so the next return tries again.
  load.mockResolvedValueOnce({ success: false });
  await comeBack();
  dom.getByText("消费板块回暖");
  load.mockResolvedValue({
    success: true,
    param: { headline: { ...paper, title: "医药板块领涨", timeLastUpdated: "2019-05-07T07:30:00" } },
  });
  await comeBack();
  dom.getByText("医药板块领涨");

  unmount();
  load.mockClear();
  // The paper is outdated once more, so only the removed listener explains why nothing loads.
  vi.setSystemTime(new Date(2019, 4, 8));
  await comeBack();
  expect(load).not.toHaveBeenCalled();
});

it("takes no space if there is no paper, and looks for one when the adviser returns", async () => {
  load.mockResolvedValueOnce({ success: true, param: {} }).mockResolvedValue({ success: true, param: { headline: paper } });
  const { container } = renderCard(HeadlineCard, { _name: "Headline" });
  // Waits because a placeholder takes up the space until the reply arrives.
  await vi.waitFor(() => expect(container.innerHTML).toBe(""));
  // A missing paper has no date and therefore doesn't count as today's, which leads to a new
  // request.
  await comeBack();
  dom.getByText("消费板块回暖");
});
