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
  /** Describes what the person did, and when. */
  children: ReactNode;
}

const PICTURE_SIZE = 32;

/** A person in a visitor's path: somebody who forwarded the content, or the visitor. */
export function PathStep({ step, isLast, style, children }: Props) {
  const { name, picture } = personAt(step);
  const content = (
    <div className={styles.step}>
      <div className={styles.person}>
        <RoundPicture uri={picture} size={PICTURE_SIZE} />
        <span data-lines={1}>{name || "-"}</span>
      </div>
      {children}
    </div>
  );
  return <StepItem style={style} firstLine={PICTURE_SIZE} isLast={isLast} stepItem={content} />;
}
