import { type GatewayPaging, returnsList, v2, type WithToken } from "../call";
import type { DateValue } from "../records/DateValue";
import type { Id } from "../records/Id";
import type { PerformanceDetail, PerformanceMonth, PerformanceRecord } from "../records/Performance";

export const performance = {
  /** Returns the newest month first. */
  getPerformanceHistory: returnsList(
    v2<GatewayPaging, PerformanceMonth[]>("sop", "kro.performance.history", { defaults: { start: 1, limit: 10 } }),
  ),
  getCurrentStatisticMonth: v2<WithToken, { statisticMonth: DateValue }>("sop", "kro.performance.currentstatisticmonth"),
  getPerformanceList: returnsList(
    v2<{ statisticsMonth?: DateValue } & GatewayPaging, PerformanceRecord[]>("sop", "kro.performance.detailList", {
      defaults: { start: "1", limit: "10" },
    }),
  ),
  getPerformanceDetail: v2<[id: Id], PerformanceDetail>("sop", "kro.performance.detail", { record: (id) => ({ id }) }),
};
