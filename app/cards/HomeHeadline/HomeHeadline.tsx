import { type Ref, useImperativeHandle } from "react";
import { api, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Headline } from "@/net/records/Headline";
import { useQuery } from "@/screen/useQuery";
import { useReload } from "../parts/useReload";
import { paperDay } from "./paperDay";
import styles from "./HomeHeadline.module.css";

interface HomeHeadlineProps {
  ref?: Ref<{ refreshData: () => Promise<unknown> }>;
  onPress?: (headline: Headline) => void;
  /** Called when the first request and those of `refreshData` have ended, even without success. */
  callback?: (kind: "headline") => void;
}

/** Today's morning paper in one row, which it loads itself. */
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
