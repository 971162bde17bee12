/*
 * Draws the touchable row at the top of the path screen from two sources: the visitor gives the
 * picture and name, the path gives the figures. It keeps no state, and can be drawn before the
 * path has arrived.
 */
import { autoConvertTime, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { RelayPath } from "@/net/records/RelayPath";
import type { Visitor } from "@/net/records/Visitor";
import { RoundPicture } from "@/uiKit";
import styles from "./PathHead.module.css";

interface Props {
  /**
   * A missing or empty nickName shows as "-".
   */
  visitor: Visitor;
  /** Empty until it has loaded. */
  path: RelayPath;
  /**
   * Runs for a press anywhere on the row, as the whole of it is one touchable.
   */
  onPress: () => void;
}

/** The visitor, with the number and total duration of their visits. */
export const PathHead = ({ visitor: { avatar, nickName }, path: { viewNumber, totalDuration = 0 }, onPress }: Props) => (
  <BaseTouchable className={styles.head} onPress={onPress}>
    <RoundPicture uri={avatar} size={42} />
    <span className={styles.facts}>
      <strong data-lines={1}>{nickName || "-"}</strong>
      <span>
        <span>浏览次数: {viewNumber}</span>
        <span>浏览时长: {autoConvertTime(totalDuration, true)}</span>
      </span>
    </span>
    <span className={styles.more}>
      详情
      <img src={image.studio.appoint.uploadClose} alt="" />
    </span>
  </BaseTouchable>
);
