import { enumType } from "@/common";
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

const { MICROMARKETING, TEACHSERIES } = enumType.PIE_TYPE_ENUMS;

/** What goes by the name of its kind; anything else by its title. */
const names: Readonly<Record<string, string | undefined>> = { MICROMARKETING, TEACHSERIES };

/** What the adviser had shared, and where it can be seen. */
export function PathSource({ share, onPress }: Props) {
  const name = names[share?.respondent?.realm ?? ""] ?? textOf(share?.title);
  return (
    <p className={styles.source}>
      人脉来源: {share && hasTarget(share) ? <BaseTouchable onPress={onPress}>{name || "-"}</BaseTouchable> : name}
    </p>
  );
}
