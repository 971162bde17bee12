import { type Ref, useImperativeHandle } from "react";
import { api, image, DateX, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Headline } from "@/net/records/Headline";
import { useQuery } from "@/screen/useQuery";
import { useReload } from "../parts/useReload";
import styles from "./HomeHeadline.module.css";

interface HomeHeadlineProps {
  ref?: Ref<{ refreshData: () => Promise<unknown> }>;
  onPress?: (headline: Headline) => void;
  /** Called when the first request or a `refreshData` has ended, even if it has failed. */
  callback?: (kind: "headline") => void;
}

/** Today's morning paper in one row. It loads its own data. */
export function HomeHeadline({ ref, onPress, callback }: HomeHeadlineProps) {
  const { data, isPending, query } = useQuery(() => api.getLatestHeadline());
  const refreshData = useReload(query, () => callback?.("headline"));
  useImperativeHandle(ref, () => ({ refreshData }));

  if (isPending) return <div className={styles.place} />;
  const headline = data?.headline;
  if (!headline) return null;
  const { title, timeLastUpdated, shareNumber = 0, investorNumber = 0 } = headline;
  return (
    <BaseTouchable className={styles.headline} activeOpacity={0.8} onPress={() => onPress?.(headline)}>
      <img src={image.discovery.headline} alt="财经早报" />
      <span className={styles.texts}>
        <small>{paperDay(timeLastUpdated)}</small>
        <strong>{title}</strong>
        <small>
          今日{shareNumber}位理财师已转发 | 累计获客{investorNumber}位
        </small>
      </span>
    </BaseTouchable>
  );
}

/** Returns for example "03月07日 | 星期四". The date is used as written, whatever the phone's time zone. */
export function paperDay(time?: string): string {
  const [date] = (asString(time) ?? "").split("T");
  const day = new DateX(`${date} 00:00:00`);
  if (Number.isNaN(day.$timestamp)) return "";
  return `${day.format("MM月DD日")} | 星期${"日一二三四五六"[day.$parse.day]}`;
}
