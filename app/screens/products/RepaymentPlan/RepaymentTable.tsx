import { api, image } from "@/common";
import type { Id } from "@/net/records/Id";
import { FlatList } from "@/uiKit";
import styles from "./RepaymentTable.module.css";

interface Props {
  productId: Id;
  /** "YYYY-MM-DD". */
  payDate: string;
  /** In the product's unit. */
  signAmount: number | string;
}

/** The periods in which a product pays back an amount. The server works them out. */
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
        // A zero, too, shows as a dash.
        <span key={column}>{cell || "-"}</span>
      ))}
    </div>
  );
}
