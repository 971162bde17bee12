import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FieldItem, FlatList, Screen } from "@/uiKit";
import styles from "./ProductSales.module.css";

/** A product with its figures, such as what was reserved of it. */
export interface SaleInfo {
  name: string;
  values: { name?: string; value?: string | number }[];
}

export interface ProductSalesParams {
  title?: string;
  data: SaleInfo[];
}

/** What was sold of each product, as whoever opens it has it. */
export class ProductSales extends Screen<ProductSalesParams> {
  static override readonly frame: ScreenOptions = { scrollEnabled: false };

  override renderBody() {
    return (
      <FlatList
        mock
        data={this.props.data}
        renderItem={({ item }) => <Sale {...item} />}
        empty={{ title: "暂无数据" }}
        style={{ height: "100%" }}
      />
    );
  }
}

const Sale = ({ name, values }: SaleInfo) => (
  <section className={styles.sale}>
    <h2>{name}</h2>
    <div>
      {values.map((figure, index) => (
        <FieldItem key={index} data={{ upper: figure.value || 0, under: figure.name || "-" }} />
      ))}
    </div>
  </section>
);
