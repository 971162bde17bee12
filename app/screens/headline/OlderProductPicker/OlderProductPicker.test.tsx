/*
 * Runs the picker through its three uses: adding recommended products, choosing an article's
 * insurances, and selecting a single product. Each test opens the screen with other parameters,
 * taps rows and the finish button, and compares the calls that save the choice. The server's
 * replies are mocked.
 */
import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { OlderProductPicker } from "./OlderProductPicker";
import type { OlderProductPickerParams } from "./OlderProductPickerParams";

const open = (params: OlderProductPickerParams) => renderAsync(<OlderProductPicker {...params} />);
/**
 * The text of a row is its name followed directly by its note.
 */
const ticked = () => dom.queryAllByRole("checkbox", { checked: true }).map(({ textContent }) => textContent);
const entry = (position: string, realm: string, entityId: number) => ({ position, entity: { realm, entityId } });

beforeEach(async () => {
  await signIn();
  // The rows cover the fallbacks for names and notes: product 2 has only a `productName`, and
  // product 3 has no name at all.
  const products = [
    { id: 1, name: "季季鑫", productCategoryName: "固定收益" },
    { id: 2, name: "", productName: "月月盈" },
    { id: 3, name: "" },
    { id: 4, name: "安享" },
  ];
  vi.spyOn(api, "getProductList").mockResolvedValue({ success: true, data: products });
  spaceOutTaps();
});

it("adds products to the recommended ones, up to three in total", async () => {
  const save = vi.spyOn(api, "saveOwnerEntryBatch").mockResolvedValue({ success: true });
  // The id is a string here but a number in the list, and must still match.
  await open({ addLeads: true, ids: ["1"] });
  expect(dom.getAllByRole("checkbox").map(({ textContent }) => textContent)).toEqual(["季季鑫固定收益", "月月盈-", "--", "安享-"]);
  await press("完成");
  // The locked product alone isn't a new choice, so there is nothing to save yet.
  dom.getByText("请选择产品");

  // Tapping the locked first product changes nothing; the other two fill the limit of three.
  for (const name of ["季季鑫", "安享", "月月盈"]) await press(dom.getByText(name));
  await press(dom.getAllByRole("checkbox")[2]!);
  dom.getByText("最多添加3个推荐服务");
  await press("完成");
  // Contains only the new products, in the order of the taps.
  expect(save.mock.calls).toEqual([[{ entry: [entry("LEADS", "PRODUCT", 4), entry("LEADS", "PRODUCT", 2)] }]]);
});

it("can save an article without insurances", async () => {
  const insurances = [{ productId: 7, productName: "康佑", productLightSpot: "多次赔付" }];
  const list = vi.spyOn(api, "searchProductAvailable").mockResolvedValue({ statusCode: 0, data: { content: insurances } });
  const save = vi.spyOn(api, "saveOwnerEntryBatchINS").mockResolvedValue({ success: true });
  // Products from `selectProductIds` aren't locked, so the tap below can deselect this one.
  await open({ addLeads: true, isInsuraceProduct: true, selectProductIds: [7] });
  expect(list.mock.lastCall?.[0]).toMatchObject({ entId: 11, productName: "" });
  expect(ticked()).toEqual(["康佑多次赔付"]);
  await press(dom.getByText("康佑"));
  await press("完成");
  expect(save.mock.calls).toEqual([[{ entry: [] }]]);
});

// Product 4 is selected at first; tapping product 1 replaces it, as the limit is one.
it("selects a single product, and keeps it selected after a refused save", async () => {
  const save = vi
    .spyOn(api, "saveOwnerEntry")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true });
  await open({ id: 4 });
  await press(dom.getByText("季季鑫"));
  await press("完成");
  dom.getByText("服务繁忙");
  // The choice survives the refusal, so a second press saves it without another tap.
  expect(ticked()).toEqual(["季季鑫固定收益"]);
  await press("完成");
  expect(save.mock.lastCall).toEqual([entry("ARTICLE", "PRODUCT", 1), 101]);
});
