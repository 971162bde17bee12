import type { ReactNode } from "react";
import { image, StringFormat } from "@/common";
import { textOf } from "@/common/textOf";
import { BaseTouchable } from "@/components/baseControls";
import type { TeamMember } from "@/net/records/TeamMember";
import { RoundPicture } from "@/uiKit";
import styles from "./MemberRow.module.css";

interface Props {
  member: Pick<TeamMember, "name" | "mobile" | "pictureUrl">;
  /** In place of the plain name. */
  name?: ReactNode;
  /** Right after it. */
  mark?: ReactNode;
  /** A press anywhere but on the telephone. */
  onPress?: () => void;
  onCall: (mobile: string) => void;
  /** What else is known of the member. */
  children?: ReactNode;
}

/** Somebody who works in a department, and a telephone to call them. */
export function MemberRow({ member, name = textOf(member.name) || "-", mark, onPress, onCall, children }: Props) {
  const { pictureUrl, mobile } = member;
  return (
    <div className={styles.row}>
      <div className={styles.person}>
        <RoundPicture uri={pictureUrl} size={44} pixels={88} />
        <div className={styles.texts}>
          <div className={styles.who}>
            {onPress ? (
              <BaseTouchable className={styles.name} data-lines={2} activeOpacity={1} onPress={onPress}>
                {name}
              </BaseTouchable>
            ) : (
              <h2 className={styles.name}>{name}</h2>
            )}
            {mark}
          </div>
          {StringFormat.convertMobile(mobile)}
        </div>
        {mobile && (
          <BaseTouchable className={styles.phone} aria-label="拨打电话" onPress={() => onCall(mobile)}>
            <img src={image.team.phone} alt="" />
          </BaseTouchable>
        )}
      </div>
      {children}
    </div>
  );
}
