/*
 * Queries the statistics and lays them out in columns, each with today's number above the running
 * total. The columns table pairs a label with its two reply fields, and count turns a field into a
 * number.
 */
import { api, asNumber } from "@/common";
import type { TodayStatistics } from "@/net/records/MarketingStatistics";
import { useQuery } from "@/screen/useQuery";
import { ExplainedBlock } from "./ExplainedBlock";
import styles from "./TodayNumbers.module.css";

/**
 * The literal types from "as const" let count accept these names as keys of TodayStatistics, so a
 * misspelt field fails type checking.
 */
const columns = [
  { name: "访客人数", today: "receiverNumber", total: "totalReceiverNumber" },
  { name: "分享次数", today: "shareSelfNumber", total: "totalShareSelfNumber" },
  { name: "转发次数", today: "shareOtherNumber", total: "totalShareOtherNumber" },
] as const;

const meanings = [
  { lead: "访客人数：", text: "今日您分享到微信的早报、资讯等内容，被多少人查看的统计数据" },
  { lead: "分享次数：", text: "今日您分享过多少次的统计数据" },
  { lead: "转发次数：", text: "今日您分享出去的早报、资讯等内容，被好友转发的次数统计" },
];

/** The numbers of visitors, shares and forwards, today and in total. Shows zeros until they have loaded. */
export function TodayNumbers() {
  const { data: numbers = {} } = useQuery(() => api.getStatisticToday({}));
  // A field without a usable number becomes 0, which also covers the empty default before the
  // reply.
  const count = (key: keyof TodayStatistics) => asNumber(numbers[key]) ?? 0;

  return (
    <ExplainedBlock title="今日数据" explanation={meanings}>
      <dl className={styles.columns}>
        {columns.map(({ name, today, total }) => (
          <div key={name}>
            <dt>{name}</dt>
            <dd className={styles.today}>{count(today)}</dd>
            <dd>累计：{count(total)}</dd>
          </div>
        ))}
      </dl>
    </ExplainedBlock>
  );
}
