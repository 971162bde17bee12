import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FieldItem, FlatList, Screen } from "@/uiKit";
import styles from "./ProductSales.module.css";

/** A product with its figures, such as the reserved amount. */
export interface SaleInfo {
  name: string;
  values: { name?: string; value?: string | number }[];
}

export interface ProductSalesParams {
  title?: string;
  data: SaleInfo[];
}

/** Lists the sales by product. The data come from the screen that opens this one. */
export class ProductSales extends Screen<ProductSalesParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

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
