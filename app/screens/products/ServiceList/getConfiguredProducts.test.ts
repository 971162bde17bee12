/*
 * Tests the chain of calls behind the configured products, with each API call faked. One test
 * follows the order of the calls and the data handed from one to the next; the other checks which
 * source the loader reports.
 */
import { expect, it, vi } from "vitest";
import { api } from "@/common";
import { catalogue } from "@/net/catalogue";
import { collectSources } from "@/net/sourceCalls";
import { getConfiguredProducts } from "./getConfiguredProducts";

const field = { fieldCode: "title", fieldKey: "name", fieldName: "名称", objNo: "O1", hide: 0 };
const product = { no: "NP1", objContent: { name: "启航" } };
const query = { pageNo: 2, categoryId: 5, templateId: 611 };

it("returns the layout with each product, and fails without a layout", async () => {
  vi.spyOn(api, "getLayoutIdByCode").mockResolvedValue({ success: true, data: { layoutId: 1 } });
  // The first reply succeeds but carries no data. That must count as a failure too, and no
  // products may be requested.
  const loadFields = vi.spyOn(api, "getLayoutUi").mockResolvedValueOnce({ success: true, msg: "" });
  const loadProducts = vi.spyOn(api, "getNewProductList").mockResolvedValue({ success: true, data: [product] });
  expect(await getConfiguredProducts(query)).toMatchObject({ success: false });
  expect(loadProducts).not.toHaveBeenCalled();

  loadFields.mockResolvedValueOnce({ success: true, data: [field] });
  expect(await getConfiguredProducts(query)).toEqual({ success: true, data: [{ product, invStyleRes: [field] }] });
  expect(loadProducts).toHaveBeenCalledExactlyOnceWith({ ...query, spQueryFieldDtos: [{ fieldKey: "name", hide: 0, objNo: "O1" }] });
});

// The layout fails here, so the product call is never sent. The check runs without awaiting the
// loader, so the source has to be reported before its first `await`.
it("makes a list reload when the products change, even if their call hasn't been sent yet", () => {
  vi.spyOn(api, "getLayoutIdByCode").mockResolvedValue({ success: false });
  const sources = new Set<object>();
  void collectSources(sources, () => getConfiguredProducts(query));
  expect(sources).toContain(catalogue.getNewProductList);
});
