import type { Product } from "@/net/records/Product";
import styles from "./DetailFields.module.css";

interface DetailFieldsProps {
  fields: NonNullable<Product["detailFields"]>;
  /** Comes by itself: until then its row is empty. Where it turns out to be "" there is no row. */
  repayWay?: string;
}

/** A product's data, a row for each field. */
export function DetailFields({ fields, repayWay }: DetailFieldsProps) {
  const rows = fields.map((field) =>
    field.key === "repayType" ? { ...field, value: repayWay } : { ...field, value: field.value || "暂无" },
  );
  return (
    <dl className={styles.fields}>
      {rows.map(
        ({ key, name, value }) =>
          value !== "" && (
            <div key={key}>
              <dt>{name}</dt>
              <dd>{value}</dd>
            </div>
          ),
      )}
    </dl>
  );
}
