/*
 * Renders one entry for each step, in the order received. `PathStep` draws the frame of an entry,
 * and `StepDescription` adds what was done and when.
 */
import { contentTitle } from "@/cards/contentTitle";
import { visitWords } from "@/cards/visitWords";
import { convertDate, isToday } from "@/common";
import { useToday } from "@/components/useToday";
import type { RelayStep } from "@/net/records/RelayPath";
import { Explanation } from "@/uiKit";
import { PathStep } from "../../parts/PathStep";
import styles from "./PathDialog.module.css";

interface Props {
  isOpen: boolean;
  steps: readonly RelayStep[];
  onClose: () => void;
}

/** Lists who forwarded or opened the content, how and when. */
export const PathDialog = ({ isOpen, steps, onClose }: Props) => (
  <Explanation isOpen={isOpen} title="人脉路径" onClose={onClose}>
    {steps.map((step, index) => (
      <PathStep key={index} style={{ padding: 0 }} step={step} isLast={index === steps.length - 1}>
        <StepDescription step={step} />
      </PathStep>
    ))}
  </Explanation>
);

/**
 * Puts the sentence together from the verb, the way and the content's title, so that sharing an
 * article called 养老 reads "转发了：养老".
 */
function StepDescription({ step }: { step: RelayStep }) {
  // The format chosen by `timeOf` depends on the current day as well as on the step.
  useToday();
  const { did, way } = visitWords("pathDialog", step.type);
  return (
    <>
      <p className={styles.deed}>
        <span>{did}</span>
        {way}
        {contentTitle("pathDialog", step.realm, step.title)}
      </p>
      <time className={styles.time}>{timeOf(step)}</time>
    </>
  );
}

/**
 * A time of today is shown as hour and minute, any other with month and day but no year:
 * 2020-03-08T15:30:00 becomes "03-08 15:30".
 */
const timeOf = ({ time }: RelayStep) => convertDate(time, isToday(time) ? "hhmm" : "mmddhhmm");
