/*
 * Tests the marketing screen against mocked calls and mocked navigation. The set-up signs in an
 * adviser who recommends three services and four articles, and `opened` records what is passed to
 * `showModal` and `pushModal`. The mocked list reads `services` anew for each request, so a test
 * can change what the server holds by assigning the variable.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { invalidate } from "@/net/liveData";
import type { ArticleSummary } from "@/net/records/Article";
import type { OwnerEntry } from "@/net/records/OwnerEntry";
import { updateStoredUser } from "@/store/updateStoredUser";
import { adviser, renderAsync, mockCall, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { MarketingHome } from "./MarketingHome";

const user = { ...adviser, name1: "a2V5" };
/**
 * The entries below refer to the fund by its `no`, and to the other two services by their `id`, so
 * both kinds of key are covered.
 */
const fund = { id: 50001, no: "NP50001", firstProperty: 4, property: 611, name: "启航" };
const insurance = { id: 20401, firstProperty: 1, property: 9, name: "康佑" };
const trust = { id: 20001, firstProperty: 1, property: 1, name: "稳盈" };

const uri = { input: "https://mp.weixin.qq.com/s/a", output: "https://oss.example/a.html" };
const entryOf = (realm: string, entityId: number | string, entity?: object, id = 0): OwnerEntry => ({
  id,
  position: "LEADS",
  entity: { realm, entityId },
  entry: { entity },
});
/**
 * The mocked details contain 120001 but not 120002, so the last entry has to disappear from the
 * list.
 */
const toRead = [
  entryOf("HEADLINE", 190007, { title: "今日早报" }),
  entryOf("OWNER_CONTENT", 273001, { title: "转发的文章", uri }),
  entryOf("ARTICLE", 120001),
  entryOf("ARTICLE", 120002),
];

let services: OwnerEntry[];
const opened = vi.fn<(screen: string, params: object) => void>();

beforeEach(async () => {
  spaceOutTaps();
  opened.mockReset();
  vi.spyOn(MarketingHome.prototype, "showModal").mockImplementation(opened);
  vi.spyOn(MarketingHome.prototype, "pushModal").mockImplementation(opened);
  await signIn(user);
  services = [
    entryOf("PRODUCT", "NP50001", undefined, 1),
    entryOf("PRODUCT", 20401, undefined, 2),
    entryOf("PRODUCT", 20001, undefined, 3),
  ];
  // This call stays unanswered, so no reply can change the adviser during a test.
  vi.spyOn(api, "getMyInfo").mockReturnValue(new Promise(() => {}));
  vi.spyOn(api, "getMarketingInvestorCount").mockResolvedValue({ code: 0, success: true, param: 64 });
  mockCall("getMarketingList", async ({ realm }) => ({
    success: true,
    param: { content: realm === "PRODUCT" ? services : toRead },
  }));
  vi.spyOn(api, "productDetailList").mockImplementation(async ({ value }) => ({
    success: true,
    data: [fund, insurance, trust].filter(({ id, no }: { id: number; no?: string }) => value.includes(no ?? id)),
  }));
  const article = { id: 120001, title: "一篇资讯" } as ArticleSummary;
  vi.spyOn(api, "informationDetailList").mockResolvedValue({ success: true, data: [article] });
});

const open = () => renderAsync(<MarketingHome />);

it("opens the right screen for each service, and offers to add one if there are fewer than three", async () => {
  await open();
  dom.getByText("64");
  for (const name of [/启航/, /康佑/]) await press(name);
  expect(opened.mock.calls).toMatchObject([
    [screenName.SERVICE_V2_DETAIL, { title: "启航", product: { no: "NP50001" } }],
    [screenName.SERVICE_DETAIL, { title: "康佑", product: { id: 20401 } }],
  ]);
  // Three services already fill the list, which leaves no room for the button.
  expect(dom.queryByRole("button", { name: "添加产品" })).toBeNull();

  const archive = vi.spyOn(api, "archiveMarketingProduct").mockResolvedValue({ success: true });
  await press(dom.getAllByRole("button", { name: "删除" })[0]!);
  // The call takes the id of the entry, here 1, and not the fund's number NP50001.
  expect(archive.mock.calls).toEqual([[{ ownerEntryId: 1 }]]);
  // Drops the deleted entry from the mocked list too, so a later read agrees with the two ids
  // expected in the picker.
  services = services.slice(1);
  await press("添加产品");
  expect(opened.mock.lastCall).toMatchObject([screenName.LEADS_HEADLINE_ADD_PRODUCT, { addLeads: true, ids: [20401, 20001] }]);
});

it("offers to add a service only if the current ones have loaded", async () => {
  const busy = { success: false, msg: "服务繁忙" };
  // With two services there is room for another, so the button can only be missing because of the
  // failure.
  services = services.slice(1);
  // Only the first load fails, so the retry succeeds.
  vi.mocked(api.productDetailList).mockResolvedValueOnce(busy);
  await open();
  expect(dom.queryByRole("button", { name: "添加产品" })).toBeNull();
  await press(/点击重试/);
  await press("添加产品");
  expect(opened).toHaveBeenCalledOnce();

  // The picker stays closed if the outdated services can't be reloaded.
  vi.mocked(api.productDetailList).mockResolvedValue(busy);
  await act(async () => invalidate("getMarketingList"));
  await press("添加产品");
  dom.getByText("服务繁忙");
  expect(opened).toHaveBeenCalledOnce();
});

it("opens each recommended article on the screen for its source, and leaves out missing ones", async () => {
  await open();
  fireEvent.click(dom.getByRole("tab", { name: "推荐资讯" }));
  const sources = /首页资讯|财经早报|转发助手/;
  // The title and the name of the source are joined without a space, because `textContent` runs
  // the texts of an element together.
  expect(dom.getAllByRole("button", { name: sources }).map(({ textContent }) => textContent)).toEqual([
    "今日早报财经早报",
    "转发的文章转发助手",
    "一篇资讯首页资讯",
  ]);
  for (const name of [/今日早报/, /转发的文章/, /一篇资讯/]) await press(name);
  expect(opened.mock.calls).toMatchObject([
    [screenName.LEADS_HEADLINE, { id: 190007 }],
    [screenName.LEADS_HELPER_TRANSMIT_EDIT, { content: { title: "转发的文章", uri } }],
    [screenName.DISCOVERY_CONTENT_DETAIL, { param: { value: 120001 } }],
  ]);
});

it("offers to try again if the articles can't be loaded", async () => {
  vi.mocked(api.informationDetailList).mockResolvedValueOnce({ success: false, msg: "服务繁忙", code: 500 });
  await open();
  fireEvent.click(dom.getByRole("tab", { name: "推荐资讯" }));
  await press(/点击重试/);
  expect(dom.getByRole("button", { name: /一篇资讯/ })).toBeDefined();
});

it("shares the page with the adviser's current portrait", async () => {
  // The share stays pending, as the test only looks at the parameters.
  const share = vi.spyOn(MarketingHome.prototype, "showShare").mockReturnValue(new Promise(() => {}));
  await open();
  // Changes the portrait while the screen is open. A share that used the adviser from the time of
  // opening would still have the old picture.
  await act(() => updateStoredUser({ id: user.id, pictureUrl: "https://oss.example/new.png" }));
  await press("分享");
  expect(share.mock.lastCall![0]).toMatchObject({ title: "理财师【林晓峰】为您服务", img: "https://oss.example/new.png" });
});
