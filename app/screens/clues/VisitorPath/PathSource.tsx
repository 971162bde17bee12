import { enumType } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import { textOf } from "@/common/textOf";
import { BaseTouchable } from "@/components/baseControls";
import type { ActivityHeader } from "@/net/records/Visitor";
import { hasTarget } from "./sourceTarget";
import styles from "./PathSource.module.css";

interface Props {
  /** Missing until it is known. */
  share?: ActivityHeader;
  onPress: () => void;
}

const { PIE_TYPE_ENUMS, TrackType } = enumType;
const { MICROMARKETING, TEACHSERIES } = PIE_TYPE_ENUMS;

/** What goes by the name of its kind; anything else by its title, if it has one. */
const names = byCode({ MICROMARKETING, TEACHSERIES });

/** What the adviser had shared, and where it can be seen. */
export function PathSource({ share, onPress }: Props) {
  const realm = share?.respondent?.realm ?? "";
  const name = names[realm] ?? (textOf(share?.title) || TrackType[realm]);
  return (
    <p className={styles.source}>
      <span>人脉来源: </span>
      {share && hasTarget(share) ? <BaseTouchable onPress={onPress}>{name || "-"}</BaseTouchable> : name}
    </p>
  );
}
