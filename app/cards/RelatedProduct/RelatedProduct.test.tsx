/*
 * Checks the text that each kind of service produces, headings included, and what a press hands to
 * `onShow`. The services run through the real rows and figures, so a change to their order or
 * placeholders shows up here.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { RelatedProduct } from "./RelatedProduct";
import type { PressedService, RelatedServices } from "./RelatedServices";

const trust = { id: 1, name: "稳盈", annualReturn: "5%", minAmount: 100, currencyUnit: "万元", term: "12个月" };

const renderText = (data: RelatedServices) => render(<RelatedProduct data={data} />).container.textContent;

// The figures of the first investment are 5%, 100万元起投 and 12个月, and the row puts the third before
// the second. An insurance shows "-" for its missing note, then the price with 元起, even if the
// price itself is "-". For affairs, the leading "-" is the band for the missing country, and the
// price has no suffix.
it.each<[what: string, data: RelatedServices, text: string]>([
  ["nothing without services", { investServices: [], insServices: [], businessServices: [] }, ""],
  ["an investment", { investServices: [trust] }, "推荐服务5%业绩比较基准稳盈12个月100万元起投"],
  [
    "an investment with a single figure",
    { investServices: [{ ...trust, headerFields: [{ name: "年化", value: "6%" }] }] },
    "推荐服务6%年化稳盈",
  ],
  ["an insurance of the platform", { investServices: [{ id: 2, name: "安心", property: 9, minAmount: 680 }] }, "推荐服务安心-680元起"],
  [
    "an insurance with its name in another field",
    { insServices: [{ productId: 3, productName: "", prdName: "康佑" }] },
    "推荐保险康佑--元起",
  ],
  ["affairs", { businessServices: [{ id: 4, name: "留学", tags: ["签证"], price: "3万元" }], hideLMSlogan: true }, "-留学签证3万元"],
])("draws %s", (_what, data, text) => {
  expect(renderText(data)).toBe(text);
});

// The `null` entry draws no button, so two presses give two calls. An insurance in the investment
// list is still returned as "KRO": the list decides the type, not the property.
it("returns the pressed service with its kind and the list's key", () => {
  const onShow = vi.fn<(service: PressedService) => void>();
  const data = { investServices: [null, { id: 2, name: "安心", property: 9 }], insServices: [{ productId: 3, productName: "康佑" }] };
  render(<RelatedProduct data={data} itemKey={5} onShow={onShow} />);
  for (const button of dom.getAllByRole("button")) fireEvent.click(button);
  expect(onShow.mock.calls).toEqual([
    [{ ...data.investServices[1], type: "KRO", itemKey: 5 }],
    [{ ...data.insServices[0], type: "INS", itemKey: 5 }],
  ]);
});
