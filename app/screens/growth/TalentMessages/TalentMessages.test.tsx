/*
 * Renders the message screen with mocked replies, and checks the cards' texts, the day with which
 * each opens the board, and the removal of the badge. Before each test the stored flag is set to
 * true, so a later false shows that the screen has cleared it. `pushModal` is replaced, so presses
 * are recorded without opening a screen.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, global, screenName, storage } from "@/common";
import { GlobalNotification } from "@/common/GlobalNotification";
import type { TalentMessage } from "@/net/records/TalentRank";
import { ownKey } from "@/storage/ownKey";
import { spaceOutTaps } from "@tests/support/screens";
import { TalentMessages } from "./TalentMessages";

const pushModal = vi.fn<TalentMessages["pushModal"]>();
const loadMessages = vi.fn<typeof api.getRankMessage>();
const onRefresh = vi.fn<(news: number) => void>();
const mockMessages = (...content: TalentMessage[]) => loadMessages.mockResolvedValue({ success: true, param: { content } });
const hasNews = () => storage.get(ownKey(global.STORAGE_GLOBAL_RANK_NEWS));

beforeEach(async () => {
  spaceOutTaps();
  await storage.save(ownKey(global.STORAGE_GLOBAL_RANK_NEWS), true);
  vi.spyOn(api, "getRankMessage").mockImplementation(loadMessages.mockReset());
  vi.spyOn(TalentMessages.prototype, "pushModal").mockImplementation(pushModal.mockReset());
});

it("shows praises and won days, and opens the board of that day", async () => {
  // The names have 10 and 9 characters, and both must be cut to the same text, since shortening
  // starts at 9. The last message has nothing but its type, to show the dashes.
  mockMessages(
    { type: 0, name: "欧阳司马慕容上官夏侯", day: "2026-12-03", time: "2026-12-04T09:05:00" },
    { type: 0, name: "欧阳司马慕容上官夏", time: "2026-12-04T09:05:00" },
    { type: 1, ordinal: 3, num: 17, day: "2026-12-02", time: "2026-12-02T23:59:59" },
    { type: 1 },
  );
  render(<TalentMessages />);
  await dom.findByText("夺得12月02日排行榜冠军");
  expect(dom.getAllByText("欧阳司马慕容上官夏...刚刚赞了你")).toHaveLength(2);

  // Leaves out the screen's other buttons, such as the one for today's board, whose text matches
  // neither pattern.
  const cards = dom.getAllByRole("button").filter(({ textContent }) => /赞了你|冠军/.test(textContent));
  expect(cards.slice(2).map(({ textContent }) => textContent)).toEqual([
    "3名次17访客数夺得12月02日排行榜冠军",
    "-名次-访客数夺得排行榜冠军",
  ]);
  cards.slice(0, 3).forEach((card) => fireEvent.click(card));
  fireEvent.click(dom.getByRole("button", { name: "查看今日排行榜" }));
  // The board opens for `day`, not for the day in `time`: the first praise arrived on 4 December
  // but belongs to the 3rd. Without `day`, and for the button, `time` is undefined, which the
  // board takes as today.
  const days = ["2026-12-03", undefined, "2026-12-02", undefined];
  expect(pushModal.mock.calls).toEqual(days.map((time) => [screenName.TALENTDETAIL, { time }]));
});

it("removes the badge from the links to this screen, even if the messages can't be loaded", async () => {
  const stop = GlobalNotification.addTalentRefreshListeners(onRefresh);
  loadMessages.mockResolvedValue({ success: false, msg: "服务繁忙" });
  render(<TalentMessages />);
  await dom.findByText("点击重试");
  // The listener gets 0 news although the request has failed.
  await vi.waitFor(() => expect(onRefresh.mock.calls).toEqual([[0]]));
  expect(await hasNews()).toBe(false);

  // Another message arrives, so the links show the badge again.
  await storage.save(ownKey(global.STORAGE_GLOBAL_RANK_NEWS), true);
  mockMessages({ type: 0, name: "郑鹏飞" });
  // The retry must clear the flag and notify the listener a second time, not just on the first
  // load.
  fireEvent.click(dom.getByText("点击重试"));
  await dom.findByText("郑鹏飞刚刚赞了你");
  await vi.waitFor(() => expect(onRefresh).toHaveBeenCalledTimes(2));
  expect(await hasNews()).toBe(false);
  stop();
});
