/*
 * Tests the business card screen: its services and articles, the picker that changes them, and
 * failed or late replies. `recommended` plays the server's list, which `entries` turns into
 * replies. A test changes it and then calls `save`, which marks the list as outdated. By default
 * three products are recommended, but 30009 has no details and so counts as withdrawn.
 */
import { act, cleanup, fireEvent, screen as dom, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { api, enumType, env, screenName } from "@/common";
import { invalidate } from "@/net/liveData";
import type { Id } from "@/net/records/Id";
import { adviser, renderAsync, mockCall, signIn, spaceOutTaps } from "@tests/support/screens";
import { SmartCard } from "./SmartCard";

const user = { ...adviser, shortBy: "天维财富" };
const fund = { id: 50001, no: "NP50001", firstProperty: 4, templateId: 611, name: "启航" };
const trust = { id: 20001, firstProperty: 1, name: "稳盈" };
const busy = { success: false, msg: "服务繁忙" };

const never = new Promise<never>(() => {});

/** The ids of the recommended items, by realm. Their entries have the ids 1, 2, 3 and so on. */
let recommended: Record<string, Id[]>;
const opened = vi.fn<(screen: string, params: object) => void>();
/**
 * Gives the parameters of the screen opened last, or undefined if none has been opened.
 */
const pickerParams = () => opened.mock.lastCall?.[1] as object | undefined;
/** Simulates a save in the picker. */
const save = () => act(async () => invalidate("getMarketingList"));

const entries: typeof api.getMarketingList = async ({ realm }) => {
  // Numbers the entries by position: 30009 gets 1, 20001 gets 2 and NP50001 gets 3. A realm that
  // `recommended` lacks has no content.
  const content = recommended[String(realm)]?.map((entityId, index) => ({
    id: index + 1,
    position: "LEADS",
    entity: { realm: String(realm), entityId },
  }));
  return { success: true, param: { content } };
};

beforeEach(async () => {
  spaceOutTaps();
  opened.mockReset();
  vi.spyOn(SmartCard.prototype, "showModal").mockImplementation(opened);
  vi.spyOn(SmartCard.prototype, "pushModal").mockImplementation(opened);
  await signIn(user);
  recommended = { PRODUCT: [30009, 20001, "NP50001"] };
  for (const name of ["getMyInfo", "getCompanyDetail", "getActivityWechatList"] as const) vi.spyOn(api, name).mockReturnValue(never);
  mockCall("getMarketingList", entries);
  // The reply lacks a withdrawn item, and contains the others in another order.
  vi.spyOn(api, "productDetailList").mockResolvedValue({ success: true, data: [fund, trust] });
});
// The tests share `env`, so a changed edition would otherwise carry over to the next test.
afterEach(() => void (env.isPlexa = false));

const open = () => renderAsync(<SmartCard />);
const section = (title: string) => within(dom.getByRole("region", { name: title }));
/**
 * Presses the first match. The default section is looked up at each call, so it is the one on
 * screen at that time.
 */
const press = (name: string | RegExp, place = section("推荐服务")) =>
  act(async () => void fireEvent.click(place.getAllByRole("button", { name })[0]!));

it("deletes the right row, even if another item has been withdrawn", async () => {
  // The first attempt to delete is refused, and the later ones succeed.
  const archive = vi.spyOn(api, "archiveMarketingProduct").mockResolvedValueOnce(busy).mockResolvedValue({ success: true });
  await open();
  await press("删除");
  // The first row shows 启航, but its entry is the third in the list. The id of the entry must
  // therefore be found through the item, not through the position of the row.
  expect(archive.mock.lastCall).toEqual([{ ownerEntryId: 3 }]);
  section("推荐服务").getByText("启航");
  await press("删除");
  expect(section("推荐服务").queryByText("启航")).toBeNull();
  section("推荐服务").getByText("稳盈");

  // The deleted item appears again after it has been chosen again, even if its entry has the same id as before.
  await press("添加推荐服务");
  await save();
  section("推荐服务").getByText("启航");
});

it("opens the picker with the items on the card, and updates them after a save", async () => {
  await open();
  await press("添加推荐服务");
  expect(opened.mock.lastCall?.[0]).toBe(screenName.LEADS_ADD_ALL_PRODUCT);
  // The withdrawn 30009 is left out. The ids follow the order of the entries, although the details
  // arrive in the opposite order.
  expect(pickerParams()).toMatchObject({ type: enumType.type.kro, ids: [20001, "NP50001"], maxSelectCount: 3 });

  recommended = {};
  await save();
  expect(section("推荐服务").queryByText("稳盈")).toBeNull();
  // The count shows that the picker opens without another read while the list is up to date.
  const reads = vi.mocked(api.getMarketingList).mock.calls.length;
  await press("添加推荐服务");
  expect(pickerParams()).toMatchObject({ ids: [] });
  expect(api.getMarketingList).toHaveBeenCalledTimes(reads);
});

it("ignores a late reply to an earlier request", async () => {
  // Becomes the resolver of the first request, so the test decides when that request is answered.
  let answer = (_reply: typeof busy) => {};
  vi.mocked(api.getMarketingList).mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  await open();
  // The first request is still pending, so the press starts a second one, which is answered at
  // once. The late failure must not replace its result.
  await press("添加推荐服务");
  await act(async () => answer(busy));
  expect(section("推荐服务").queryByRole("alert")).toBeNull();
  section("推荐服务").getByText("稳盈");
});

it("opens no picker for a section that couldn't be loaded", async () => {
  // Each read now fails until the mock is replaced, so both the press on the add button and the
  // retry end in the error again.
  vi.mocked(api.getMarketingList).mockResolvedValue(busy);
  await open();
  section("推荐服务").getByRole("alert");
  await press("添加推荐服务");
  await press(/点击重试/);
  section("推荐服务").getByRole("alert");
  expect(opened).not.toHaveBeenCalled();

  mockCall("getMarketingList", entries);
  // The press loads the section again by itself: the picker gets the ids, and the error
  // disappears.
  await press("添加推荐服务");
  expect(pickerParams()).toMatchObject({ ids: [20001, "NP50001"] });
  expect(section("推荐服务").queryByRole("alert")).toBeNull();

  vi.mocked(api.getMarketingList).mockResolvedValue(busy);
  opened.mockClear();
  await save();
  // The outdated rows stay on the card after the failed reload, but their ids are no longer good
  // enough for the picker.
  section("推荐服务").getByText("稳盈");
  await press("添加推荐服务");
  expect(opened).not.toHaveBeenCalled();
});

it("loads the articles page by page, but only the first page for independent advisers", async () => {
  // Exactly 20 articles fill the first page, so the section has to offer another one.
  recommended = { ARTICLE: Array.from({ length: 20 }, (_, index) => index + 1) };
  const read = vi.spyOn(api, "informationDetailList");
  read.mockImplementation(async ({ value }) => ({ success: true, data: value.map((id) => ({ id: Number(id), title: `第${id}篇` })) }));
  await open();
  const count = () => section("推荐资讯").getAllByText(/^第/).length;
  expect(count()).toBe(20);
  // Only the next read fails. The toast reports it, and the button remains for another attempt.
  vi.mocked(api.getMarketingList).mockResolvedValueOnce(busy);
  await press("点击加载更多", section("推荐资讯"));
  await dom.findByText("服务繁忙");
  // The second page is now empty, so the 20 rows stay and the button goes away.
  recommended = {};
  await press("点击加载更多", section("推荐资讯"));
  expect([count(), section("推荐资讯").queryByText("点击加载更多")]).toEqual([20, null]);
  // Removes the first screen before the same articles are shown to an independent adviser.
  cleanup();

  recommended = { PRODUCT: [20001], ARTICLE: Array.from({ length: 20 }, (_, index) => index + 1) };
  await signIn({ ...user, independent: true });
  await open();
  expect([count(), section("推荐资讯").queryByText("点击加载更多")]).toEqual([20, null]);
  expect(section("推荐服务").queryByText("删除")).toBeNull();
});

it("offers more articles even if one on the page has been withdrawn", async () => {
  recommended = { ARTICLE: Array.from({ length: 20 }, (_, index) => index + 1) };
  // Leaves out the first article of each request as if it were withdrawn. The remaining 19 of 20
  // must not be taken for a last page.
  vi.spyOn(api, "informationDetailList").mockImplementation(async ({ value }) => ({
    success: true,
    data: value.slice(1).map((id) => ({ id: Number(id), title: `第${id}篇` })),
  }));
  await open();
  expect(section("推荐资讯").getAllByText(/^第/)).toHaveLength(19);
  section("推荐资讯").getByText("点击加载更多");
});

it("shows no services and affairs in the Plexa edition", async () => {
  env.isPlexa = true;
  await open();
  // The section for articles is missing as well, but for another reason: none are recommended
  // here, and an empty one is hidden.
  expect(dom.getAllByRole("region").map((region) => region.getAttribute("aria-label"))).toEqual(["推荐活动"]);
});
