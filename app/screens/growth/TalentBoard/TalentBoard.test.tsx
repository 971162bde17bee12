/*
 * Renders the board against mocked server calls and checks praising, the own rank, failed and
 * empty boards, the morning paper and the medal. `beforeEach` installs default replies, and a test
 * that needs others sets them before it calls `open`, because the board starts loading when it is
 * rendered. Praises go through pointer events, and `thumb` looks the button up anew each time.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { global, screenName, storage } from "@/common";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { RankedAdviser, TalentRank } from "@/net/records/TalentRank";
import { ownKey } from "@/storage/ownKey";
import { mockCall, renderAsync, press } from "@tests/support/screens";
import { TalentBoard } from "./TalentBoard";

/**
 * 1000 is the highest count shown in full, so one more praise gives "1000+". The last two share
 * rank 2 and differ by `ownerId`. The third is already praised, and its name has 7 characters,
 * just enough to be shortened.
 */
const ranks: RankedAdviser[] = [
  { ordinal: 1, ownerId: 8, name: "宋梦瑶", num: 9, favorite: 1000 },
  { ordinal: 2, ownerId: 9, name: "唐国良", num: 7, favorite: 0 },
  { ordinal: 2, ownerId: 10, name: "欧阳慧敏女士好", num: 7, favorite: 2, myFavorite: true },
];
const ask = vi.fn<typeof api.getRankList>();
const praise = vi.fn<typeof api.setRankPraise>();

beforeEach(() => {
  vi.spyOn(api, "getRankList").mockImplementation(
    ask.mockReset().mockResolvedValue({ success: true, param: { ranks, ordinal: 7, num: 2 } }),
  );
  vi.spyOn(api, "setRankPraise").mockImplementation(praise.mockReset().mockResolvedValue({ success: true }));
  // A total of 4 is below the first medal's 5, so no medal dialog opens unless a test changes the
  // reply.
  vi.spyOn(api, "getRankTotal").mockResolvedValue({ success: true, param: 4 });
  vi.spyOn(api, "getLatestHeadline").mockResolvedValue({ success: true, param: {} });
});

const open = (params: TalentBoard["props"] = {}) => renderAsync(<TalentBoard time="2026-03-08" {...params} />);
/**
 * Only the start of the button's name is matched, because the count follows the adviser's name in
 * it.
 */
const thumb = (name: string) => screen.getByRole("button", { name: new RegExp(`^赞${name}`) });
/**
 * The release runs in an async `act`, so that the mocked reply to the praise is handled before the
 * test goes on.
 */
const touch = async (name: string) => {
  fireEvent.pointerDown(thumb(name));
  await act(async () => void fireEvent.pointerUp(thumb(name)));
};

it("sends one praise for each adviser, even if two share a rank", async () => {
  await open();
  expect(ranks.map(({ name = "" }) => thumb(name).textContent)).toEqual(["1000", "", "2"]);
  // Touches each adviser twice. The second round must send nothing, because the ids are already in
  // `praised`, and the third adviser is skipped both times for `myFavorite`.
  for (const { name = "" } of [...ranks, ...ranks]) await touch(name);
  expect(praise.mock.calls).toEqual([[{ day: "2026-03-08", receiverId: 8 }], [{ day: "2026-03-08", receiverId: 9 }]]);
  expect(ranks.map(({ name = "" }) => thumb(name).textContent)).toEqual(["1000+", "1", "2"]);
  screen.getByText("欧阳慧敏女士好...");
  // The first adviser's clues show in the head and in the list.
  expect(screen.getAllByText("9")).toHaveLength(2);
});

it("resets the praise button after a failure or a scroll, so that it can be pressed again", async () => {
  await open();
  fireEvent.pointerDown(thumb("唐国良"));
  expect(thumb("唐国良").textContent).toBe("1");
  // Browsers send this event when a touch turns into a scroll. The button must drop its
  // provisional 1 without sending a praise.
  fireEvent.pointerCancel(thumb("唐国良"));
  expect(thumb("唐国良").textContent).toBe("");
  expect(praise).not.toHaveBeenCalled();

  // The failure takes the id out of `praised` again, which lets the second touch send another
  // request.
  praise.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await touch("唐国良");
  expect(thumb("唐国良").getAttribute("aria-pressed")).toBe("false");
  await touch("唐国良");
  expect(praise).toHaveBeenCalledTimes(2);
  expect(thumb("唐国良").getAttribute("aria-pressed")).toBe("true");
});

it.each<[TalentRank, string]>([
  [{ ordinal: 0 }, "暂无"],
  [{ ordinal: 1 }, "王者之位"],
  [{ ordinal: 7 }, "07"],
  [{ ordinal: 12 }, "12"],
])("shows the adviser's own rank %j as %s", async (own, text) => {
  // `ranks` stays filled because the bar with the own rank is drawn only if there is a champion.
  ask.mockResolvedValue({ success: true, param: { ranks, ...own } });
  await open();
  expect(screen.getByText("我的排名").parentElement!.textContent).toBe(`${text}我的排名`);
});

it("offers a retry if the board can't be loaded, and the morning paper if it is empty", async () => {
  ask.mockResolvedValueOnce({ success: false, msg: "服务繁忙" }).mockResolvedValue({ success: true, param: { ranks: [] } });
  await open();
  await press(screen.getByText("点击重试"));
  screen.getByText("暂无排名信息");
  await press(screen.getByText("去转发早报"));
  // The default reply has no headline, so the press asks the server again and then reports that
  // there is no paper.
  expect(await screen.findByText("暂无新发布早报")).toBeTruthy();
});

it("opens today's morning paper, although yesterday's was the latest when the board opened", async () => {
  const pushModal = vi.spyOn(TalentBoard.prototype, "pushModal").mockReturnValue();
  ask.mockResolvedValue({ success: true, param: { ranks: [] } });
  let id = 1;
  // Reads `id` at the time of each call, so raising it to 2 below changes the next reply.
  mockCall("getLatestHeadline", async () => ({ success: true, param: { headline: { id } } }) as never);
  await open();
  id = 2;
  await act(async () => invalidate("getLatestHeadline"));
  await press(screen.getByText("去转发早报"));
  expect(pushModal).toHaveBeenCalledWith(screenName.LEADS_HEADLINE, { id: 2 });
});

it("announces a medal once, even if the board was reloaded before the first total had arrived", async () => {
  // Collects the pending totals, so that the test decides when each arrives. The first load and
  // the retry each ask for one.
  const replies: (() => void)[] = [];
  vi.spyOn(api, "getRankTotal").mockImplementation(
    () => new Promise((resolve) => replies.push(() => resolve({ success: true, param: 21 }))),
  );
  ask.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  await press(screen.getByText("点击重试"));
  await act(async () => replies[0]!());
  screen.getByAltText("展业新贵");
  expect(await storage.get(ownKey(global.STORAGE_GLOBAL_RANK_ACHIEVEMENT))).toBe(21);
  fireEvent.click(screen.getByRole("button", { name: "关闭" }));
  // The second check finds 21 in storage, which is the same tier as its own total, and announces
  // nothing.
  await act(async () => replies[1]!());
  await vi.waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
});
