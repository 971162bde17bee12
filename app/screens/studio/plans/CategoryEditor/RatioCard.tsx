import type { Amount } from "@/common/parseAmount";
import { Card, Slider } from "@/uiKit";
import { inTenThousands, pointsOf, yuanOf } from "../draft/basisPoints";
import styles from "./CategoryEditor.module.css";

interface Props {
  /** The category's share in percent, as typed. */
  ratio: Amount;
  /** The largest possible share, in basis points. */
  maxPoints: number;
  /** The plan's total, in 万元. */
  totalAmount: Amount;
  onChange: (ratio: string) => void;
}

/** Shows a category's share above a slider, which sets whole percents or exactly the largest possible share. */
export function RatioCard({ ratio, maxPoints, totalAmount, onChange }: Props) {
  const points = pointsOf(ratio);
  const slider = (
    <div className={styles.slider}>
      <span>0%</span>
      <Slider
        value={Math.min(points / 100, 100)}
        maximumValue={100}
        step={1}
        limitMaxValue={Math.max(maxPoints / 100, 0)}
        minimumTrackTintColor="#fff"
        maximumTrackTintColor="rgb(255 255 255 / 0.35)"
        style={{ flex: 1 }}
        aria-label="占比"
        onValueChange={(percent) => onChange(String(percent))}
      />
      <span>100%</span>
    </div>
  );
  const header = {
    name: `${points / 100}%`,
    nameStyle: { fontSize: 24 },
    values: `占资产总额 ${inTenThousands(yuanOf(totalAmount, points))} 万元`,
    style: { height: 128 },
    children: slider,
  };
  return <Card type="property" data={{ header }} />;
}
