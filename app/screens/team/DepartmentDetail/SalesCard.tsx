import { isKro } from "@/common/isKro";
import { asString } from "@/common/outsideValues";
import { BaseTouchable } from "@/components/baseControls";
import type { EmployeeSales } from "@/net/records/TeamDept";
import { FigureLines } from "../parts/FigureLines";
import { salesLines } from "./salesLines";
import styles from "./SalesCard.module.css";

interface Props {
  row: EmployeeSales;
  /** The number of employees, if the row is a department. */
  members?: number;
  /** Makes the card a button. */
  onPress?: () => void;
}

/** Shows this month's sales of a department or an employee. */
export function SalesCard({ row, members, onPress }: Props) {
  const content = (
    <>
      <h2>{asString(row.name) || "-"}</h2>
      <FigureLines lines={salesLines(row, isKro(), members)} />
    </>
  );
  if (!onPress) return <div className={styles.card}>{content}</div>;
  return (
    <BaseTouchable isRow className={styles.card} onPress={onPress}>
      {content}
    </BaseTouchable>
  );
}
