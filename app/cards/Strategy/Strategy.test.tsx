import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { Strategy } from "./Strategy";

const plan = { id: 1, name: "稳健成长组合", introduction: "固定收益打底", riskName: "稳健型,平衡型", totalAmount: 50 };

it.each<[text: string, ...Parameters<typeof Strategy>]>([
  ["稳健成长组合固定收益打底稳健型平衡型", { data: plan }],
  ["稳健成长组合固定收益打底", { data: { ...plan, riskName: "" } }],
  ["稳健成长组合固定收益打底资产配置金额50万元", { data: plan, remarkType: "amount" }],
  ["稳健成长组合固定收益打底", { data: { ...plan, totalAmount: 0 }, remarkType: "amount" }],
])("shows %s", (text, props) => {
  expect(render(<Strategy {...props} />).container.textContent).toBe(text);
});
