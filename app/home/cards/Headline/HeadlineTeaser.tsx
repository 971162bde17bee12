import { convertDate, DateX } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Headline } from "@/net/records/Headline";
import styles from "./HeadlineTeaser.module.css";

interface Props {
  headline: Headline;
  /** A picture with the name of the paper. */
  cover?: string;
  onPress: () => void;
}

/** The title of a morning paper, the number of advisers who have forwarded it, and the number of customers won. */
export function HeadlineTeaser({ headline, cover, onPress }: Props) {
  const { title, timeLastUpdated, shareNumber, investorNumber } = headline;
  return (
    <BaseTouchable className={styles.teaser} onPress={onPress}>
      <span className={styles.head}>
        {cover && <img src={cover} alt="财经早报" />}
        {dayOf(timeLastUpdated)}
      </span>
      <strong className={styles.title}>{title}</strong>
      <span className={styles.counts}>
        <span>
          今日<b>{shareNumber ?? 0}位</b>理财师已转发
        </span>
        <span>
          累计获客<b>{investorNumber ?? 0}位</b>
        </span>
      </span>
    </BaseTouchable>
  );
}

function dayOf(time: string | undefined): string | undefined {
  const day = convertDate(time, "mmdd");
  return day && `${day} ${new DateX(time!).$date.toLocaleDateString("zh-CN", { weekday: "long" })}`;
}
