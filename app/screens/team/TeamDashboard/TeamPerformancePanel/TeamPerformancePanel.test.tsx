import { cleanup, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { enumType, global } from "@/common";
import { api } from "@/net/api";
import type { TeamSummary, TeamTargetComplete } from "@/net/records/TeamSummary";
import { renderAsync, press } from "@tests/support/screens";
import { TeamPerformancePanel } from "./TeamPerformancePanel";

const { KRO, KRO_MARKET } = enumType.systemType;

async function show(summary: TeamSummary, target: TeamTargetComplete, edition: number = KRO) {
  global.appSystemVersion = edition;
  vi.spyOn(api, "getMyTeam").mockResolvedValue({ success: true, data: summary });
  vi.spyOn(api, "getMyTeamTargetComplete").mockResolvedValue({ success: true, data: target });
  await renderAsync(<TeamPerformancePanel deptCode="D1" />);
}
const titles = () => dom.getAllByRole("heading", { level: 2 }).map(({ textContent }) => textContent);
const block = (name: string) => dom.getByRole("region", { name }).textContent;

it("shows targets and completion rates only in the edition that has them", async () => {
  const summary = { completes: [{ key: "已达成", count: 5, percent: 10 }], investorSummary: { investorNum: 12 } };
  await show(summary, { signTarget: 0, signTargetRate: 84.25, signAmountStr: "674万元", commission: 3 });
  expect(titles()).toEqual(["本月团队成员业绩完成情况", "本月团队签约统计", "本月团队业绩统计", "团队客户情况"]);
  dom.getByRole("img", { name: "已达成5人,占10%" });
  expect(block("本月团队签约统计")).toBe("本月团队签约统计完成率84.25%签约目标0万元已预约金额-已签约金额674万元");
  expect(block("本月团队业绩统计")).toBe("本月团队业绩统计完成率-%业绩目标-已完成业绩3万元");
  cleanup();

  await show(summary, { signTarget: 800, signTargetRate: 84.25, signAmountStr: "674万元" }, KRO_MARKET);
  expect(titles()).toEqual(["本月团队签约统计", "团队客户情况"]);
  expect(block("本月团队签约统计")).toBe("本月团队签约统计已预约金额-已签约金额674万元");
  expect(block("团队客户情况")).toMatch(/^团队客户情况12人注册客户数0人已签约客户数/);
});

it("shows the half that has loaded while the other one is loaded again", async () => {
  const never = new Promise<never>(() => {});
  vi.spyOn(api, "getMyTeam").mockResolvedValueOnce({ success: false, msg: "服务繁忙" }).mockReturnValue(never);
  vi.spyOn(api, "getMyTeamTargetComplete").mockResolvedValue({ success: true, data: { signAmountStr: "674万元" } });
  await renderAsync(<TeamPerformancePanel deptCode="D1" />);
  await press(/服务繁忙.*点击重试/);
  expect(dom.queryByText("674万元")).not.toBeNull();
});

it("shows the total in yuan of amounts in several currencies", async () => {
  await show({}, { signAmountStr: "300万元+50万美元", signAmount: 655 });
  expect(block("本月团队签约统计")).toContain("300万元+50万美元折合人民币655万元");
});

it("shows the amounts of each product", async () => {
  await show({ resevervations: [{ productName: "稳健一号", signAmountStr: "300万元", reservateAmount: "20万元" }] }, {});
  expect(block("团队产品销售情况")).toBe("团队产品销售情况稳健一号300万元签约金额20万元预约金额");
});
