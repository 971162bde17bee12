/*
 * Shows three visits on two days as one timeline.
 */
import { BrowseHistory } from "./BrowseHistory";

/**
 * The second visit has no `timeline`, so it continues below the first one's date. The third lacks
 * a duration, which counts as zero.
 */
export default {
  "两天，其中一天看了两次": (
    <>
      <BrowseHistory
        data={{ timeline: "2026-03-08", accessTime: "2026-03-08T15:30:00", description: "浏览了产品《稳盈季季鑫一号》", duration: 87 }}
      />
      <BrowseHistory data={{ accessTime: "2026-03-08T09:05:00", description: "浏览了名片《我的智能名片》", duration: 12, last: true }} />
      <BrowseHistory
        data={{
          timeline: "2026-03-07",
          accessTime: "2026-03-07T20:10:00",
          description: "浏览了财经早报《央行公布一季度货币政策执行报告，强调保持流动性合理充裕》",
          last: true,
        }}
      />
    </>
  ),
};
