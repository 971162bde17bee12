import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from "react";
import { api, image } from "@/common";
import { Latest } from "@/common/Latest";
import { BaseTouchable } from "@/components/baseControls";
import { answerOf } from "@/net/answerOf";
import type { Headline } from "@/net/records/Headline";
import { paperDay } from "./paperDay";
import styles from "./HomeHeadline.module.css";

interface HomeHeadlineProps {
  ref?: Ref<{ refreshData: () => void }>;
  onPress?: (headline: Headline) => void;
  /** After every attempt to load, whatever came of it. */
  callback?: (kind: "headline") => void;
}

type Reply = Awaited<ReturnType<typeof api.getLatestHeadline>>;

/** Today's morning paper in one row, which it fetches itself. */
export function HomeHeadline({ ref, onPress, callback }: HomeHeadlineProps) {
  const [{ headline, isPending }, setState] = useState<{ headline?: Headline; isPending: boolean }>({ isPending: true });
  const [latest] = useState(() => new Latest());

  const take = (reply: Reply | undefined) => {
    if (!reply) return;
    const { success, data } = answerOf(reply);
    setState((before) => ({ headline: success ? data?.headline : before.headline, isPending: false }));
    callback?.("headline");
  };
  const refreshData = () => latest.ask(undefined, () => api.getLatestHeadline()).then(take);

  useImperativeHandle(ref, () => ({ refreshData: () => void refreshData() }));
  const begin = useEffectEvent(refreshData);
  useEffect(() => {
    void begin();
    return () => latest.forget();
  }, [latest]);

  if (isPending) return <div className={styles.place} />;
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
