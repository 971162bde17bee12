/*
 * Shows the talks with one visitor as a timeline that loads its own records. ParallaxList fetches
 * them by the visitor's wechatId and hands over each talk with its index and the whole list, from
 * which the row works out whether it is the last step. FollowUp then draws the talk's time and
 * text, with a dash for what is missing.
 */
import { StepItem } from "@/cards/cardLibrary";
import { api, convertDate } from "@/common";
import type { ParallaxPageProps } from "@/components/ParallaxScrollTabView/ParallaxPage";
import type { ClueTracking } from "@/net/records/Clue";
import type { Visitor } from "@/net/records/Visitor";
import { ParallaxList } from "@/uiKit";
import { timelineStyle } from "./timelineStyle";
import styles from "./VisitorTimelines.module.css";

interface Props extends Omit<ParallaxPageProps, "ref"> {
  /**
   * Its wechatId is sent as investorId. If that is missing or empty, the list gets no api at all,
   * so the assertion in param only matters when there is an id.
   */
  customer: Visitor;
}

/** The adviser's talks with the visitor. */
export function VisitorFollowUps({ customer, headerHeight }: Props) {
  return (
    <ParallaxList
      headerHeight={headerHeight}
      api={customer.wechatId ? api.getTrackingList : undefined}
      param={{ investorId: customer.wechatId! }}
      empty={{ title: "暂无跟进记录" }}
      containerStyle={timelineStyle}
      renderItem={(talk, index, all) => <StepItem stepItem={<FollowUp talk={talk} />} isLast={index === all.length - 1} />}
    />
  );
}

/** Shows a talk with the time of its reminder, or with its own time if there is no reminder. */
const FollowUp = ({ talk: { timeNotified, timeCreated, description } }: { talk: ClueTracking }) => (
  <article className={styles.step}>
    <time>提醒时间：{convertDate(timeNotified ?? timeCreated, "yyyymmddhhmm") ?? "-"}</time>
    <p>跟进内容：{description || "-"}</p>
  </article>
);
