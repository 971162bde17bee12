/*
 * Draws a pressable panel with an icon, a title and a background picture. With `figures` the head
 * ends in the count and a labelled amount follows; without them the head ends in 查看详情 and the
 * amount is left out.
 */
import { BaseTouchable } from "@/components/baseControls";
import styles from "./SignRecord.module.css";

interface Props {
  title: string;
  icon: string;
  /** The picture that fills the panel. */
  ground: string;
  /** A service that has none only leads to its list. */
  figures?: { count?: number; label: string; amount?: number | string };
  onPress: () => void;
}

export const SummaryPanel = ({ title, icon, ground, figures, onPress }: Props) => (
  <BaseTouchable className={styles.panel} style={{ backgroundImage: `url("${ground}")` }} onPress={onPress}>
    <span className={styles.head}>
      <img src={icon} alt="" />
      <span>{title}</span>
      <span className={styles.count}>{figures ? <Count value={figures.count} /> : "查看详情"}</span>
    </span>
    {figures && (
      <span className={styles.amount}>
        {figures.label}
        {shown(figures.amount)}
      </span>
    )}
  </BaseTouchable>
);

/**
 * The unit stays when there is no count, so 0 reads -笔.
 */
const Count = ({ value }: { value?: number }) => (
  <>
    <b>{shown(value)}</b>笔
  </>
);

/** Nothing signed is no figure. */
const shown = (figure: unknown) => ((typeof figure === "number" || typeof figure === "string") && figure ? figure : "-");
