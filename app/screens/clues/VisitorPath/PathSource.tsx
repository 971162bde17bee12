import { contentTitle } from "@/cards/contentTitle";
import { enumType } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ActivityHeader } from "@/net/records/Visitor";
import { hasTarget } from "./sourceTarget";
import styles from "./PathSource.module.css";

interface Props {
  /** Missing until it is known. */
  share?: ActivityHeader;
  onPress: () => void;
}

/** What the adviser had shared, and where it can be seen. */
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
