/*
 * Renders the whole product page against mocked calls, in both of its forms. `openNew` and
 * `openOlder` merge the fields a test cares about into a published product, set the reply and
 * mount the page. A test that mounts several pages must call `cleanup` in between, or the queries
 * would find elements of the earlier page as well.
 */
import { act, cleanup, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, enumType, screenName } from "@/common";
import { clipboard } from "@/native/clipboard";
import type { ApiResult } from "@/net/call";
import { invalidate } from "@/net/liveData";
import type { NetValue } from "@/net/records/NetValue";
import type { Product } from "@/net/records/Product";
import { renderAsync, mockCall, press } from "@tests/support/screens";
import { ProductDetail, type ProductDetailParams } from "./ProductDetail";

const { P2P, TRUST_PLAN, PUBLIC_FUND, INSURE } = enumType.productType;

/**
 * Status 3 is the one that the page accepts as published.
 */
const published = { id: 1, name: "稳盈一号", releaseStatus: 3 };
/**
 * Shared by all tests, so that each can set replies before or after mounting. The reset before
 * each test drops the replies and the counted calls of the previous one.
 */
const newForm = vi.fn<typeof api.getProductPage>();
const olderForm = vi.fn<typeof api.getProductDetail>();

beforeEach(() => {
  mockCall("getProductPage", newForm.mockReset());
  vi.spyOn(api, "getProductDetail").mockImplementation(olderForm.mockReset());
  // Default answers for the requests that parts of the newer form make on their own. A test that
  // needs other values replaces them before mounting.
  vi.spyOn(api, "getRepayType").mockResolvedValue({ success: true, data: { repayWay: "按月付息" } });
  vi.spyOn(api, "getNetValue").mockResolvedValue({ success: false });
});

/**
 * Without `newTemplate` the page takes the newer form.
 */
const open = (params: Partial<ProductDetailParams & { title: string }> = {}) =>
  renderAsync(<ProductDetail product={{ id: 1 }} {...params} />);

/**
 * The parameters stay without `newTemplate`; here only the loaded record carries it, which the
 * footer reads.
 */
async function openNew(known: Partial<Product>) {
  newForm.mockResolvedValue({ success: true, data: { ...published, newTemplate: 1, ...known } });
  await open();
}

/**
 * The 0 is needed twice: the parameter selects the call and the layout, the record selects the
 * buttons in the footer.
 */
async function openOlder(known: Partial<Product>) {
  olderForm.mockResolvedValue({ success: true, data: { ...published, newTemplate: 0, ...known } });
  await open({ newTemplate: 0 });
}

/**
 * `queryAllByRole` returns an empty list for a page without tabs, where `getAllByRole` in `texts`
 * would throw.
 */
const tabs = () => dom.queryAllByRole("tab").map(({ textContent }) => textContent);
const texts = (role: string) => dom.getAllByRole(role).map(({ textContent }) => textContent);
/** The texts of the footer's buttons. Disabled ones are in brackets. */
const actions = () =>
  dom
    .getAllByRole<HTMLButtonElement>("button")
    .filter(({ textContent }) => /预约|文案|分享/.test(textContent))
    .map(({ textContent, disabled }) => (disabled ? `(${textContent})` : textContent));

// The reply may be a failure with the code for a withdrawal, a record with a status other than 3,
// or a success without a record. All of them end in the same message.
it.each<[what: string, newTemplate: number | undefined, reply: ApiResult<Product>]>([
  ["withdrawn", 1, { success: false, code: 100006, msg: "已下架" }],
  ["withdrawn, in the older form", 0, { success: false, code: 100006, msg: "已下架" }],
  ["not published", undefined, { success: true, data: { ...published, releaseStatus: 4 } }],
  ["not published, in the older form", 0, { success: true, data: { ...published, releaseStatus: 4 } }],
  ["without a record", 1, { success: true }],
])("shows a message instead of a product that is %s", async (_what, newTemplate, reply) => {
  // Chooses as the page does: only 0 leads to the older call, undefined to the newer one.
  (newTemplate === 0 ? olderForm : newForm).mockResolvedValue(reply);
  await open({ newTemplate });
  // `getByText` throws if the text is missing, so it needs no `expect`.
  dom.getByText("内容已失效！");
  expect(dom.queryByText("稳盈一号")).toBeNull();
  // A withdrawal is treated as a successful load, so there is nothing to retry.
  expect(dom.queryByText("点击重试")).toBeNull();
});

it("offers to load the product again after a failure", async () => {
  // This failure has no withdrawal code, so it is passed on as an error that can be retried.
  newForm.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open();
  newForm.mockResolvedValue({ success: true, data: published });
  await press(/点击重试/);
  // One call from mounting and one from the press.
  expect(newForm).toHaveBeenCalledTimes(2);
  dom.getByText("稳盈一号");
});

it("uses the name of an insurance as the title", async () => {
  // The loaded name differs from the title in the parameters, which shows that the title doesn't
  // come from the reply.
  newForm.mockResolvedValue({ success: true, data: published });
  const titleOf = async (type: Pick<Product, "property" | "categoryProperty">) => {
    await open({ title: "安心守护", product: { id: 1, ...type } });
    const title = dom.getByRole("heading").textContent;
    // Removes the page before the next one is opened, as `getByRole` throws if it finds two
    // headings.
    cleanup();
    return title;
  };
  expect(await titleOf({ categoryProperty: INSURE })).toBe("安心守护");
  // The type is recognised in either of the two fields.
  expect(await titleOf({ property: INSURE })).toBe("安心守护");
  expect(await titleOf({ categoryProperty: TRUST_PLAN })).toBe("产品详情");
});

it("separates texts from related sections, and loads the value of the repayment type", async () => {
  // Replaced on the prototype, because the test has no access to the instance that React creates.
  // No screen opens.
  const opened = vi.spyOn(ProductDetail.prototype, "pushModal").mockReturnValue();
  const tailFields = [
    { key: "8", name: "募集账号", value: [] },
    { key: "1", name: "风险揭示" },
    { key: "9", name: "其他约定" },
    { key: "6", name: "项目附件" },
  ];
  // Both values are empty. The first is filled from `getRepayType`, the second gets the fallback
  // text.
  const detailFields = [
    { key: "repayType", name: "还款方式", value: "" },
    { key: "fee", name: "认购费率", value: "" },
  ];
  await openNew({ tailFields, detailFields });
  expect(tabs()).toEqual(["详细信息", "产品介绍", "相关信息"]);
  expect(texts("definition")).toEqual(["按月付息", "暂无"]);
  const sections = dom.getAllByText(/风险揭示|其他约定|项目附件|募集账号/).map(({ textContent }) => textContent);
  // The keys 1 and 9 are texts, 8 and 6 are related sections. Texts come first, and each group
  // keeps the order of the reply.
  expect(sections).toEqual(["风险揭示", "其他约定", "募集账号", "项目附件"]);
  await press("风险揭示");
  // The section is passed on whole, with the id and name of the loaded product.
  const params = { item: tailFields[1], productId: 1, productName: "稳盈一号" };
  expect(opened.mock.calls).toEqual([[screenName.SERVICE_DETAIL_ITEM, params]]);

  cleanup();
  // The server may also send null for a missing list.
  await openNew({ tailFields: null as never, headerFields: null as never });
  // Without tail fields none of the three tabs is shown.
  expect(tabs()).toEqual([]);
});

it("shows the latest net values of a fund, and opens a screen with all of them", async () => {
  const opened = vi.spyOn(ProductDetail.prototype, "pushModal").mockReturnValue();
  // Four values, one more than the table shows, with the newest first.
  const list: NetValue[] = ["04", "03", "02", "01"].map((day) => ({ date: `2026-12-${day}`, netValueStr: `1.0${day}0` }));
  vi.spyOn(api, "getHistoryNetValue").mockResolvedValue({ success: true, data: { list } });
  await openNew({ property: PUBLIC_FUND });
  // The header and three values.
  expect(within(dom.getByRole("table")).getAllByRole("row")).toHaveLength(4);
  await press("更多");
  // The screen gets all four values, including the one that the table leaves out.
  expect(opened.mock.calls).toEqual([[screenName.SERVICE_DETAIL_NETVALUE, { netValueList: list }]]);
});

it("shows the tabs for the product's type in the older form, and copies an account without its empty fields", async () => {
  const copy = vi.spyOn(clipboard, "setString").mockResolvedValue(true);
  await openOlder({ categoryProperty: P2P });
  // This type has no tab for accounts, unlike the trust plan below.
  expect(tabs()).toEqual(["基本信息", "风险揭示", "附件", "公告"]);
  cleanup();
  await openOlder({ categoryProperty: TRUST_PLAN, accountList: [{ accountName: "专户", bankName: "", accountNo: "6222" }] });
  expect(tabs()).toEqual(["基本信息", "风险揭示", "附件", "募集账号", "公告"]);
  await press("复制募集账号信息");
  // The product's name comes first, then a line for each field. The empty bank name leaves no
  // line.
  expect(copy.mock.calls).toEqual([["稳盈一号\n募集账户名称: 专户\n银行卡号: 6222"]]);
});

it("shows the actions that the product allows, and all of them in the older form", async () => {
  // The reservation is refused but stays as a disabled button, while the marketing text
  // disappears.
  await openNew({ salesMarketingStatus: 0, shareStatus: 1, canReseve: false });
  expect(actions()).toEqual(["(立即预约)", "分享"]);
  cleanup();
  // `shareStatus` is missing here, which hides the button like any value other than 1.
  await openNew({ salesMarketingStatus: 1, canReseve: 1 });
  expect(actions()).toEqual(["立即预约", "营销文案"]);
  cleanup();
  // The same refusal as in the first case has no effect in the older form.
  await openOlder({ canReseve: false });
  expect(actions()).toEqual(["预约服务", "营销文案", "分享"]);
});

it("reloads the product after a save, and keeps showing one that was withdrawn meanwhile", async () => {
  await openNew({ canReseve: 1 });
  newForm.mockResolvedValue({ success: true, data: { ...published, name: "稳盈二号" } });
  // `act` waits until the reload that this triggers has been rendered.
  await act(async () => invalidate("getProductPage"));
  dom.getByText("稳盈二号");
  // The reply that closes a freshly opened page must not take away one that is already being read.
  newForm.mockResolvedValue({ success: false, code: 100006, msg: "已下架" });
  await act(async () => invalidate("getProductPage"));
  dom.getByText("稳盈二号");
  expect(dom.queryByText("内容已失效！")).toBeNull();
});
