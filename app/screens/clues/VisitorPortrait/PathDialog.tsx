/*
 * Shows the steps of a relay path in a dialog, one below the other. Each step names the person,
 * what they did with which content, and when. The words come from visitWords, the name and picture
 * from personAt, while contentAt and timeOf choose how to show the content and the time. The
 * component holds no state: the caller decides whether it is open and supplies the steps.
 */
import { StepItem } from "@/cards/cardLibrary";
import { visitWords } from "@/cards/visitWords";
import { enumType } from "@/common";
import { convertDate } from "@/common/displayText";
import { textOf } from "@/common/textOf";
import type { RelayStep } from "@/net/records/RelayPath";
import { Explanation, RoundPicture } from "@/uiKit";
import { personAt } from "../parts/personAt";
import styles from "./PathDialog.module.css";

interface Props {
  isOpen: boolean;
  /**
   * In the order of display; the last one is marked as the end of the line.
   */
  steps: readonly RelayStep[];
  onClose: () => void;
}

/**
 * Used for the picture and for StepItem's firstLine, which have to agree.
 */
const PICTURE = 32;

/** Who passed what on to whom, and when. */
export const PathDialog = ({ isOpen, steps, onClose }: Props) => (
  <Explanation isOpen={isOpen} title="人脉路径" onClose={onClose}>
    {steps.map((step, index) => (
      <StepItem
        key={index}
        style={{ padding: 0 }}
        firstLine={PICTURE}
        isLast={index === steps.length - 1}
        stepItem={<Step step={step} />}
      />
    ))}
  </Explanation>
);

function Step({ step }: { step: RelayStep }) {
  const { name, picture } = personAt(step);
  const { did, way } = visitWords("pathDialog", step.type);
  return (
    <div className={styles.step}>
      <div className={styles.person}>
        <RoundPicture uri={picture} size={PICTURE} />
        <span data-lines={1}>{name || "-"}</span>
      </div>
      <p>
        <span>{did}</span>
        {way}
        {contentAt(step)}
      </p>
      <time>{timeOf(step)}</time>
    </div>
  );
}

const { PIE_TYPE_ENUMS: kind, TrackType } = enumType;

/** What goes by the name of its kind; anything else by its title. */
const names: Readonly<Record<string, string | undefined>> = {
  MICROMARKETING: kind.MICROMARKETING,
  CARD: kind.CARD,
  POSTER: TrackType.POSTER,
  TEACHSERIES: kind.TEACHSERIES,
};

/**
 * Object.hasOwn ignores inherited keys, so a realm like "constructor" falls through to the title.
 * So does a missing realm, as "" isn't a key of names.
 */
const contentAt = ({ realm = "", title }: RelayStep) => (Object.hasOwn(names, realm) ? names[realm] : textOf(title));

function timeOf({ time }: RelayStep): string | undefined {
  // Compares calendar days, not a span of 24 hours: at 00:10, a step from 23:50 is already shown
  // with its date.
  const isToday = convertDate(time, "yyyymmdd") === convertDate(Date.now(), "yyyymmdd");
  return convertDate(time, isToday ? "hhmm" : "mmddhhmm");
}
