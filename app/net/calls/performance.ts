import { v2, type GatewayPaging, type WithToken } from "../call";
import type { DateValue } from "../records/DateValue";
import type { Id } from "../records/Id";
import type { PerformanceDetail, PerformanceMonth, PerformanceRecord } from "../records/Performance";

export const performance = {
  /** Newest month first. */
  getPerformanceHistory: v2<GatewayPaging, PerformanceMonth[]>("sop", "kro.performance.history", { defaults: { start: 1, limit: 10 } }),
  getCurrentStatisticMonth: v2<WithToken, { statisticMonth: DateValue }>("sop", "kro.performance.currentstatisticmonth"),
  getPerformanceList: v2<{ statisticsMonth?: DateValue } & GatewayPaging, PerformanceRecord[]>("sop", "kro.performance.detailList", {
    defaults: { start: "1", limit: "10" },
  }),
  getPerformanceDetail: v2<[id: Id], PerformanceDetail>("sop", "kro.performance.detail", { record: (id) => ({ id }) }),
};
