import type { Product } from "@/net/records/Product";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Card, Screen } from "@/uiKit";

export interface ProductFactsParams {
  productDetail: Pick<Product, "detailFields">;
}

/** A classic product's data, one row for each field. */
export class ProductFacts extends Screen<ProductFactsParams> {
  static override readonly screenOptions: ScreenOptions = { showWatermark: true };

  override renderBody() {
    const { detailFields = [] } = this.props.productDetail;
    const rows = detailFields.map(({ key, name, value }) => ({ name, value, type: key === "riskType" ? ("tag" as const) : undefined }));
    return <Card type="info" data={{ data: rows }} />;
  }
}
