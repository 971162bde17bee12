import { visitWords } from "@/cards/visitWords";
import { enumType } from "@/common";
import { convertDate } from "@/common/displayText";
import { textOf } from "@/common/textOf";
import type { RelayStep } from "@/net/records/RelayPath";
import { Explanation } from "@/uiKit";
import { PathStep } from "../../parts/PathStep";
import styles from "./PathDialog.module.css";

interface Props {
  isOpen: boolean;
  steps: readonly RelayStep[];
  onClose: () => void;
}

/** Who passed what on to whom, and when. */
export const PathDialog = ({ isOpen, steps, onClose }: Props) => (
  <Explanation isOpen={isOpen} title="人脉路径" onClose={onClose}>
    {steps.map((step, index) => (
      <PathStep key={index} style={{ padding: 0 }} step={step} isLast={index === steps.length - 1}>
        <Deed step={step} />
      </PathStep>
    ))}
  </Explanation>
);

function Deed({ step }: { step: RelayStep }) {
  const { did, way } = visitWords("pathDialog", step.type);
  return (
    <>
      <p className={styles.deed}>
        <span>{did}</span>
        {way}
        {contentAt(step)}
      </p>
      <time className={styles.time}>{timeOf(step)}</time>
    </>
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

const contentAt = ({ realm = "", title }: RelayStep) => (Object.hasOwn(names, realm) ? names[realm] : textOf(title));

function timeOf({ time }: RelayStep): string | undefined {
  const isToday = convertDate(time, "yyyymmdd") === convertDate(Date.now(), "yyyymmdd");
  return convertDate(time, isToday ? "hhmm" : "mmddhhmm");
}
