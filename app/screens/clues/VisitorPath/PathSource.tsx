import { contentTitle } from "@/cards/contentTitle";
import { enumType } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ActivityHeader } from "@/net/records/Visitor";
import { hasTarget } from "./sourceTarget";
import styles from "./PathSource.module.css";

interface Props {
  /** Missing until it has loaded. */
  share?: ActivityHeader;
  onPress: () => void;
}

/** The adviser's share through which the visitor came. If there is a screen for its content, a press opens it. */
export function PathSource({ share, onPress }: Props) {
  const realm = share?.respondent?.realm ?? "";
  const name = contentTitle("pathSource", realm, share?.title) || enumType.TrackType[realm];
  return (
    <p className={styles.source}>
      <span>人脉来源: </span>
      {share && hasTarget(share) ? <BaseTouchable onPress={onPress}>{name || "-"}</BaseTouchable> : name}
    </p>
  );
}
