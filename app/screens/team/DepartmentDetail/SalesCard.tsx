import { isKro } from "@/common/isKro";
import { textOf } from "@/common/textOf";
import { BaseTouchable } from "@/components/baseControls";
import type { DepartmentSales, EmployeeSales } from "@/net/records/TeamDept";
import { FigureLines } from "../parts/FigureLines";
import { salesLines } from "./salesLines";
import styles from "./SalesCard.module.css";

interface Props {
  row: EmployeeSales | DepartmentSales;
  /** Without it there is nothing to press. */
  onPress?: () => void;
}

/** The month of a department or of an employee. */
export function SalesCard({ row, onPress }: Props) {
  const content = (
    <>
      <h2>{textOf(row.name) || "-"}</h2>
      <FigureLines lines={salesLines(row, isKro())} />
    </>
  );
  if (!onPress) return <div className={styles.card}>{content}</div>;
  return (
    <BaseTouchable isRow className={styles.card} onPress={onPress}>
      {content}
    </BaseTouchable>
  );
}
