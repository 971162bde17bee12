/*
 * Draws one recommended item of a section, with a separate component for products, affairs and
 * activities. `sections.ts` assigns them as the `Row` of a section, so they get nothing but the
 * item and have to cope with missing fields themselves.
 */
import { PicturedRow } from "@/cards/PicturedRow/PicturedRow";
import { InvestRow } from "@/cards/RelatedProduct/rows";
import { labelText } from "@/cards/Transaction/labelText";
import { convertDate, enumType, asArray } from "@/common";
import { typeOf } from "@/common/productItemModel/ProductFields";
import type { Activity } from "@/net/records/Activity";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { Product } from "@/net/records/Product";
import { Image } from "@/uiKit";
import styles from "./rows.module.css";

/**
 * Insurance products get a plain picture row. The other product types are left to `InvestRow`,
 * which receives the whole product.
 */
export function ServiceRow({ item }: { item: Product }) {
  if (typeOf(item) !== enumType.productType.INSURE) return <InvestRow service={item} />;
  const { name, smallPic, minAmount } = item;
  // A `minAmount` of 100 gives "100元起". A missing amount or a numeric 0 gives "-元起".
  return <PicturedRow name={name} picture={smallPic} amount={`${minAmount || "-"}元起`} />;
}

/**
 * Unlike the insurance row, this one shows the price without adding a unit.
 */
export const AffairsRow = ({ item: { name, defaultPictureAddress, productLabelVoList, price } }: { item: AffairsProduct }) => (
  <PicturedRow name={name} picture={defaultPictureAddress} labels={asArray(productLabelVoList).map(labelText)} amount={price || "-"} />
);

export const ActivityPage = ({ item: { name, pictureUrl, startTime } }: { item: Activity }) => (
  <span className={styles.activity}>
    <Image className={styles.picture} source={{ uri: pictureUrl }} />
    <strong data-lines={1}>{name || "-"}</strong>
    <span>{convertDate(startTime, "cnyyyymmdd") || "-"}</span>
  </span>
);
