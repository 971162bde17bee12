import type { CSSProperties, ReactNode } from "react";
import { StepItem } from "@/cards/cardLibrary";
import type { RelayStep } from "@/net/records/RelayPath";
import { RoundPicture } from "@/uiKit";
import { personAt } from "./personAt";
import styles from "./PathStep.module.css";

interface Props {
  step: RelayStep;
  isLast: boolean;
  style?: CSSProperties;
  /** What they did, and when. */
  children: ReactNode;
}

const PICTURE = 32;

/** Somebody by way of whom a visitor came, or the visitor. */
export function PathStep({ step, isLast, style, children }: Props) {
  const { name, picture } = personAt(step);
  const content = (
    <div className={styles.step}>
      <div className={styles.person}>
        <RoundPicture uri={picture} size={PICTURE} />
        <span data-lines={1}>{name || "-"}</span>
      </div>
      {children}
    </div>
  );
  return <StepItem style={style} firstLine={PICTURE} isLast={isLast} stepItem={content} />;
}
