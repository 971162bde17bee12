/*
 * Tests the list of services on faked replies: which categories become tabs, which tab opens
 * first, and how the rate button and a failed load behave. The setup signs in and gives the four
 * API calls a default reply, so a test replaces only the reply it is about. `open` stores the
 * rendered instance in `screen`, through which a test can watch navigation.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import type { ProductCategory } from "@/net/records/ProductCategory";
import { renderAsync, press, signIn } from "@tests/support/screens";
import { ServiceList, type ServiceListParams } from "./ServiceList";

/**
 * Only the last three are expected as tabs. The first is left out although it is visible, the
 * second is hidden, and the third has no name and so appears as "投资服务".
 */
const categories: ProductCategory[] = [
  { id: 1, name: "新业务", firstProperty: 9, visible: true },
  { id: 2, name: "停用", firstProperty: 1, visible: 0 },
  { id: 3, name: "", firstProperty: 1, visible: 1 },
  { id: 4, name: "保险", firstProperty: 3, visible: true },
  { id: 5, name: "基金", firstProperty: 4, property: 611, visible: true },
];

let screen: ServiceList;

beforeEach(async () => {
  await signIn({ id: 7 });
  vi.spyOn(api, "categoryList").mockResolvedValue({ success: true, data: { list: categories } });
  vi.spyOn(api, "getProductList").mockResolvedValue({ success: true, data: [] });
  vi.spyOn(api, "getLayoutIdByCode").mockResolvedValue({ success: false, msg: "布局不存在" });
  vi.spyOn(api, "productAvailable").mockResolvedValue({
    statusCode: 0,
    data: { content: [{ productId: 7, productName: "康佑一生", maxRate: 20 }] },
  });
});

/**
 * React passes null to the ref on unmounting; `?? screen` then keeps the last instance.
 */
const open = (data?: ServiceListParams["data"]) =>
  renderAsync(<ServiceList ref={(opened) => void (screen = opened ?? screen)} data={data} />);
const openTab = () => dom.getByRole("tab", { selected: true }).textContent;

// The string "5" finds the numeric id 5. With `type` [4, 3] the order of the categories decides,
// so 保险 (3) wins over 基金 (4). A hidden category or an unmatched type falls back to the first tab.
it.each<[data: ServiceListParams["data"], tab: string]>([
  [undefined, "投资服务"],
  [{ id: "5" }, "基金"],
  [{ id: 2 }, "投资服务"],
  [{ type: [4, 3] }, "保险"],
  [{ type: [2] }, "投资服务"],
])("opened with %j, it first shows the tab %s", async (data, tab) => {
  await open(data);
  expect(dom.getAllByRole("tab").map(({ textContent }) => textContent)).toEqual(["投资服务", "保险", "基金"]);
  expect(openTab()).toBe(tab);
  expect(dom.queryAllByRole("button", { name: "隐藏服务费率" })).toHaveLength(tab === "保险" ? 1 : 0);
});

it("shows and hides the rates without loading the products again", async () => {
  await open({ id: 4 });
  dom.getByText("最高服务费率：20%");
  await press("隐藏服务费率");
  expect(dom.queryByText(/服务费率/)).toBeNull();
  fireEvent.click(dom.getByRole("tab", { name: "基金" }));
  expect(dom.queryByRole("button", { name: "显示服务费率" })).toBeNull();
  fireEvent.click(dom.getByRole("tab", { name: "保险" }));
  expect(dom.queryByText(/最高服务费率/)).toBeNull();
  expect(api.productAvailable).toHaveBeenCalledOnce();

  const push = vi.spyOn(screen, "pushModal").mockReturnValue();
  await press("康佑一生");
  expect(push.mock.calls[0]).toMatchObject([screenName.SERVICE_ONLINEINS, { insurance: { productId: 7 } }]);
});

// Only the first load fails, so the retry gets the categories, and the tab asked for at opening
// still applies.
it("shows a failure instead of an empty list if the categories can't be loaded", async () => {
  vi.mocked(api.categoryList).mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open({ id: 5 });
  expect(dom.queryByText("暂无服务分类")).toBeNull();
  await press(/^服务繁忙.*点击重试$/);
  expect(openTab()).toBe("基金");
  dom.getByText("布局不存在");
});
