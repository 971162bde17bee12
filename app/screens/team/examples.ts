import { DateX } from "@/common/DateX";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import { productSales } from "./OlderDashboard/teamFigures";

/** The previous month. In the sandbox, a part of its fees is paid, and it has a bonus. */
const lastMonth = new DateX(new Date().getFullYear(), new Date().getMonth() - 1);
const ofLastMonth = { statisticsMonth: lastMonth.format("YYYY-MM"), title: lastMonth.format("YYYY年MM月") };

export const examples: ScreenExamples<"team"> = {
  "team.new": { isFirstEntry: true },
  "team.new@newBranch": { currentDept: { code: "D13" } },
  "team.memberInfo": { item: { id: 101 } },
  "team.detail": { title: "华东财富管理中心", deptCode: "D1" },
  "team.detail@empty": { title: "南京分公司（筹）", deptCode: "D13" },
  "team.sales": async () => ({ data: productSales((await api.getMyTeam({ code: "D1" })).data) }),
  "team.sales@empty": { data: [] },
  "team.search": { currentDept: { code: "D1" } },
  "team.switch": { currentDept: { code: "D112" } },
  "consult.month": { ...ofLastMonth, paid: 1 },
  "consult.month@empty": { statisticsMonth: "2001-01", paid: 2 },
  "consult.commission": { id: 240001 },
  "consult.reward": { rewardNo: `JX${lastMonth.format("YYYYMM")}101` },
  "studio.performance.detail": { performanceId: 600001 },
  "studio.performance.list": ofLastMonth,
  "studio.performance.list@thisMonth": { title: "本月" },
  "studio.performance.list@empty": { statisticsMonth: "2001-01", title: "2001年01月" },
};
