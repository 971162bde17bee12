import { get, type NoParams, type Paging } from "../call";
import type { ForwardAlarm, ShareAlarm, ShareAlarmDetail, VisitAlarm } from "../records/Alarm";
import type { BrowseRecord } from "../records/BrowseRecord";
import type { Clue, ClueMessage } from "../records/Clue";
import type { Id } from "../records/Id";
import type { Page } from "../records/Page";

export interface ClueQuery extends Paging {
  /** A customer's id. Restricts the list to the clues that became this customer. */
  registerId?: Id;
  wechatName?: string;
  investorStatus?: "INITIALIZED" | "ARCHIVED";
  register?: boolean;
}

/** Marketing clues, and the alarms about visits and forwards of the adviser's shares. */
export const clues = {
  /** Returns what a customer (`registerId`) or a visitor (`wechatInfoId`) has opened and shared. */
  getMarketClueList: get<{ registerId?: Id; wechatInfoId?: string } & Paging, Page<BrowseRecord>>("/api/v2/activity/list"),
  getRelatedMarketClueList: get<ClueQuery, Page<Clue>>("/api/v1/investor/list"),
  getLatestMarketClue: get<NoParams, ClueMessage>("/api/v1/activity/latest"),
  /** Not declared with `returnsList(…)`, because a reply without a list must not empty the list on the screen. */
  getActivityMessage: get<NoParams, ClueMessage[]>("/api/v2/activity/latest"),
  getAlarmView: get<Paging, Page<VisitAlarm>>("/api/v1/activity/alarm/view"),
  getAlarmShareSelf: get<Paging, Page<ShareAlarm>>("/api/v1/activity/alarm/share/self"),
  getAlarmShareOther: get<Paging, Page<ForwardAlarm>>("/api/v1/activity/alarm/share/other"),
  getAlarmShareSelfDetail: get<{ shareId: string } & Paging, ShareAlarmDetail>("/api/v1/activity/alarm/share/self/detail"),
  getAlarmShareOtherDetail: get<{ shareId: string } & Paging, ShareAlarmDetail>("/api/v1/activity/alarm/share/other/detail"),
};
