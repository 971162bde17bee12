/*
 * Chooses the layout of a participant from the type prop and fills a shared person panel with
 * avatar, name, note and an element at its end. Both sign-up layouts put the status flag there,
 * while the adviser layout shows a count. Missing notes, times and states become "-" here, but the
 * name is handed to the panel as it is.
 */
import type { CSSProperties } from "react";
import { convertDate, image, StringFormat } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { OutsideAdvisor, SignupRecord } from "@/net/records/SignupRecord";
import { PersonPanel } from "../PersonPanel/PersonPanel";
import { statusColor } from "../StatusFlag/statusColor";
import { StatusFlag } from "../StatusFlag/StatusFlag";
import { InvestorCardTypes } from "./InvestorCardTypes";
import { SampleInvestor } from "./SampleInvestor";
import styles from "./InvestorCard.module.css";

const { INVESTOR, INNER_APPLY, OUTER_APPLY, OUTER_APPLY_LIST } = InvestorCardTypes;

/**
 * The type decides which other props exist: item is required for all but INVESTOR, and
 * onPressRegisterInfo belongs to INNER_APPLY alone.
 */
type InvestorCardProps = { onPress?: () => void; style?: CSSProperties } & (
  | { type: typeof INVESTOR }
  | { type: typeof INNER_APPLY; item: SignupRecord; onPressRegisterInfo?: () => void }
  | { type: typeof OUTER_APPLY; item: OutsideAdvisor }
  | { type: typeof OUTER_APPLY_LIST; item: SignupRecord }
);

/** A participant of an activity. */
export function InvestorCard(props: InvestorCardProps) {
  const { onPress, style } = props;
  const panel = { onPress, style };
  // Switching on props.type, not on a destructured copy, lets TypeScript narrow props, so that
  // props.item has the right record type in each case.
  switch (props.type) {
    case INVESTOR:
      return <SampleInvestor {...panel} />;
    case INNER_APPLY: {
      const { customerName, customerMobile, cusPictureUrl, signupTime } = props.item;
      return (
        <PersonPanel {...panel} avatar={cusPictureUrl} name={customerName} note={mobileText(customerMobile)} end={flagOf(props.item)}>
          <div className={styles.signup}>
            <span>报名时间: {momentOf(signupTime)}</span>
            <BaseTouchable className={styles.link} onPress={() => props.onPressRegisterInfo?.()}>
              查看报名信息
            </BaseTouchable>
          </div>
        </PersonPanel>
      );
    }
    case OUTER_APPLY: {
      const { outsideAdvisorName, outsideAdvisorPhone, outsideAdvisorCusCount, pictureUrl } = props.item;
      // A count of 0 is shown as "-", just like a missing one, and 12 as "12人报名".
      const count = (
        <span className={styles.count}>
          {outsideAdvisorCusCount ? `${outsideAdvisorCusCount}人报名` : "-"}
          <img src={image.icon.arrow} alt="" />
        </span>
      );
      return <PersonPanel {...panel} avatar={pictureUrl} name={outsideAdvisorName} note={mobileText(outsideAdvisorPhone)} end={count} />;
    }
    case OUTER_APPLY_LIST: {
      const { customerName, cusPictureUrl, signupTime } = props.item;
      const note = `报名时间：${momentOf(signupTime)}`;
      return <PersonPanel {...panel} avatar={cusPictureUrl} name={customerName} note={note} end={flagOf(props.item)} />;
    }
    // Reached only by a type outside the union, which then draws nothing.
    default:
      return null;
  }
}

/**
 * An empty result is replaced as well as a missing one. "13800136627" becomes "138-0013-6627".
 */
const mobileText = (mobile: string | undefined) => StringFormat.convertMobile(mobile) || "-";
/**
 * "2026-12-12 09:30:00" becomes "2026.12.12 09:30".
 */
const momentOf = (time: SignupRecord["signupTime"]) => convertDate(time, "yyyy.mm.dd hhmm") ?? "-";

/** The colours by the status of the sign-up. Other states are grey. */
const colors: Readonly<Record<number, string>> = { 3: statusColor.red, 4: statusColor.orange, 5: statusColor.green };

/**
 * A missing status counts as 0, which has no entry in the colours and so gives grey.
 */
const flagOf = ({ activityStatus = 0, activityStatusStr }: SignupRecord) => (
  <StatusFlag text={activityStatusStr || "-"} color={colors[activityStatus] ?? statusColor.grey} />
);
