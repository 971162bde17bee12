import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, env, screenName } from "@/common";
import { InsuranceProducts, type InsuranceProductsParams } from "./InsuranceProducts";

let screen: InsuranceProducts;

function open(content: object[], params: InsuranceProductsParams = {}) {
  const load = vi
    .spyOn(api, "openAvailable")
    .mockResolvedValue({ statusCode: 0, data: { content } } as Awaited<ReturnType<typeof api.openAvailable>>);
  render(<InsuranceProducts ref={(opened) => void (screen = opened ?? screen)} {...params} />);
  return load;
}

it.each<[which: string, params: InsuranceProductsParams, entId: string]>([
  ["the one in the parameters", { entId: 11 }, "11"],
  ["none if it is missing there", {}, ""],
])("opens a product's page with the enterprise's id: %s", async (_which, params, entId) => {
  const load = open([{ productId: 7, productName: "康佑一生" }], params);
  const push = vi.spyOn(screen, "pushModal").mockReturnValue();
  fireEvent.click(await dom.findByRole("button", { name: "康佑一生" }));
  expect(load.mock.calls[0]![0]?.entId).toBe(params.entId);
  expect(push).toHaveBeenCalledExactlyOnceWith(screenName.SERVICE_ONLINEINS, {
    uri: `${env.kro.insH5}/product?isrn=1&id=7&entId=${entId}&tokens=&appkey=`,
  });
});

it("hides the advisers' commission, and shows one notice at the end", async () => {
  open([1, 2].map((productId) => ({ productId, productName: `年金${productId}`, maxRate: 30, showRate: true })));
  await dom.findByText("年金2");
  expect(dom.queryByText(/服务费率/)).toBeNull();
  expect(dom.getAllByText(/^温馨提示/)).toHaveLength(1);
});

it("shows an empty list without the notice", async () => {
  open([]);
  await dom.findByText("暂无产品");
  expect(dom.queryByText(/^温馨提示/)).toBeNull();
});
