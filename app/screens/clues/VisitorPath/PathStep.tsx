/*
 * Draws one step of a relay path: the person on the first line, then the time and the deed. A
 * visit ends with its duration, so 3725 seconds read "01小时02分05秒"; other types end with the
 * channel from visitWords.
 */
import { StepItem } from "@/cards/cardLibrary";
import { visitWords } from "@/cards/visitWords";
import { autoConvertTime, autoYMDhm } from "@/common/displayText";
import type { RelayStep } from "@/net/records/RelayPath";
import { RoundPicture } from "@/uiKit";
import { personAt } from "../parts/personAt";
import styles from "./PathStep.module.css";

/**
 * Sets both the picture's size and the firstLine of StepItem, so that the two can't drift apart.
 */
const PICTURE = 32;

/** Who passed it on or looked at it, and when. */
export function PathStep({ step, isLast }: { step: RelayStep; isLast: boolean }) {
  const { time, type, duration = 0 } = step;
  const { name, picture } = personAt(step);
  const { did, way } = visitWords("path", type);
  const content = (
    <div className={styles.step}>
      <div className={styles.person}>
        <RoundPicture uri={picture} size={PICTURE} />
        <span data-lines={1}>{name || "-"}</span>
      </div>
      <p>
        {autoYMDhm(time).trim()} {did}
        {type === "VIEW" ? ` ${autoConvertTime(duration, true)}` : way}
      </p>
    </div>
  );
  return <StepItem firstLine={PICTURE} isLast={isLast} stepItem={content} />;
}
