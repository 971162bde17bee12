import { api, image } from "@/common";
import type { Id } from "@/net/records/Id";
import { FlatList } from "@/uiKit";
import styles from "./RepaymentTable.module.css";

interface Props {
  productId: Id;
  /** "YYYY-MM-DD". */
  payDate: string;
  /** The invested amount, in the product's unit. */
  signAmount: number | string;
}

/** The repayments for an invested amount, which the server calculates. */
export function RepaymentTable(query: Props) {
  return (
    <FlatList
      api={api.calcuRepay}
      param={{ ...query }}
      renderPinnedHead={() => <Cells className={styles.header} cells={["期数", "回款日期", "回款金额(元)"]} />}
      renderItem={({ item, index }) => (
        <Cells className={index % 2 === 0 ? styles.shaded : styles.row} cells={[item.periods, item.endDate, item.repayAmount]} />
      )}
      empty={{ source: image.blank.invest, title: "暂无回款计划" }}
    />
  );
}

function Cells({ className, cells }: { className?: string; cells: (string | number)[] }) {
  return (
    <div className={`${styles.cells} ${className}`}>
      {cells.map((cell, column) => (
        // A zero is also shown as a dash.
        <span key={column}>{cell || "-"}</span>
      ))}
    </div>
  );
}
