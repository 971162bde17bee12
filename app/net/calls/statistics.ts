/*
 * Describes the queries for marketing figures. Today's figures need no parameters, while the
 * others take a `Period`. `momentForward` in `shares.ts` lists `getStatisticToday` and
 * `getStatisticTrendShareSelf` among the calls it changes, so a new name must be entered there
 * too.
 */
import { get, returnsList, type NoParams } from "../call";
import type { ClueSource, DailyCounts, Period, TodayStatistics } from "../records/MarketingStatistics";

export const statistics = {
  getStatisticToday: get<NoParams, TodayStatistics>("/api/v1/statistic/today"),
  getStatisticTrendReceiver: get<Period, DailyCounts>("/api/v1/statistic/trend/receiver"),
  getStatisticTrendShareSelf: get<Period, DailyCounts>("/api/v1/statistic/trend/share/self"),
  getStatisticTrendShareOther: get<Period, DailyCounts>("/api/v1/statistic/trend/share/other"),
  /** Counts new visitors. */
  getStatisticInVestor: get<Period, DailyCounts>("/api/v1/statistic/investor"),
  getStatisticClue: returnsList(get<Period, ClueSource[]>("/api/v1/statistic/clue")),
};
