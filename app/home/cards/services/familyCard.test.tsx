import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { GrowingIO } from "@/native/GrowingIO";
import { context, renderCard } from "../../engine/renderCard";
import { InsuranceServiceCard } from "../InsuranceService/InsuranceServiceCard";
import { InvestmentServiceCard } from "../InvestmentService/InvestmentServiceCard";
import { TransactionServiceCard } from "../TransactionService/TransactionServiceCard";

const track = vi.fn<typeof GrowingIO.track>();

beforeEach(() => {
  vi.spyOn(GrowingIO, "track").mockImplementation(track.mockClear());
  vi.spyOn(api, "getRecommendProduct").mockResolvedValue({
    success: true,
    data: [
      { id: 1, name: "稳盈", newTemplate: 1 },
      { id: 2, name: "远见", no: "NP2", templateId: 611, layoutStyleFieldVos: [{ fieldCode: "title", fieldKey: "name", fieldName: "" }] },
    ],
  });
  vi.spyOn(api, "hotInsurance").mockResolvedValue({
    statusCode: 0,
    data: [
      { productId: 7, productName: "康佑", actionType: "ACTION_TYPE_ONLINE_PAY" },
      { productId: 8, productName: "颐享", actionType: "ACTION_TYPE_ONLINE_PAY", productDetailUrl: "https://pay.example/?ref=" },
    ],
  });
  const affairs = [1, 2, 3, 4].map((id) => ({ id, name: `留学${id}&签证`, price: id === 1 ? "面议" : "3万元起" }));
  vi.spyOn(api, "queryRecommond").mockResolvedValue({ success: true, data: affairs });
});

/** Presses all buttons, starting with 更多 in the heading. */
async function pressAll() {
  const buttons = await dom.findAllByRole("button");
  for (const button of buttons) fireEvent.click(button);
}

it("opens an investment on the screen for its kind", async () => {
  const { opened } = renderCard(InvestmentServiceCard, { _name: "InvestmentService", title: { text: "投资服务" } });
  await pressAll();
  expect(opened()).toMatchObject([
    [screenName.SERVICE_LIST, { context, data: { type: [1, 4] } }],
    [screenName.SERVICE_DETAIL, { title: "稳盈", product: { id: 1 }, newTemplate: 1, context }],
    [screenName.SERVICE_V2_DETAIL, { title: "远见", product: { no: "NP2", templateId: 611 }, context }],
  ]);
  const item = { content_title: "远见", action: "NP2", product_type: 611 };
  expect(track.mock.calls.at(0)).toEqual(["investmentservice_more_press", {}]);
  expect(track.mock.calls.at(-1)).toEqual(["investmentservice_item_press", item]);
});

it("opens an insurance that is paid online on its own page, whose address contains the adviser", async () => {
  const { opened } = renderCard(InsuranceServiceCard, { _name: "InsuranceService" });
  await pressAll();
  const [list, standard, paid] = opened();
  expect(list).toMatchObject([screenName.SERVICE_LIST, { data: { type: [3] } }]);
  expect(standard).toMatchObject([screenName.SERVICE_ONLINEINS, { shareType: 0, routerType: 0, insurance: { productId: 7 } }]);
  expect(standard![1]).toHaveProperty("uri", expect.stringContaining("/product?isrn=1&id=7&"));
  const uri = `https://pay.example/?ref=11%7C101%7C8%7C${encodeURIComponent(context.user.name ?? "")}`;
  expect(paid).toMatchObject([screenName.SERVICE_ONLINEINS, { uri, shareType: 1, routerType: 1 }]);
});

it("shows at most three affairs services, keeps them after a failure, and disappears if there are none", async () => {
  const { opened, refresh, container } = renderCard(TransactionServiceCard, { _name: "TransactionService" });
  await pressAll();
  expect(opened()).toHaveLength(4);
  expect(dom.getAllByText(/面议|万元/).map(({ textContent }) => textContent)).toEqual(["面议", "3万元起", "3万元起"]);
  expect(opened()[1]).toMatchObject([screenName.SERVICE_TRANSACTION_DETAIL, { title: "留学1&签证", product: { id: 1 }, context }]);
  vi.mocked(api.queryRecommond).mockResolvedValue({ success: false, msg: "服务繁忙" });
  await refresh();
  dom.getByText("留学1&签证");
  vi.mocked(api.queryRecommond).mockResolvedValue({ success: true, data: [] });
  await refresh();
  expect(container.innerHTML).toBe("");
});
