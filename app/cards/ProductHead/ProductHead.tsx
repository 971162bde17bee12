/*
 * Draws the top of a product page from one record. The product type decides the layout: an
 * insurance starts with its picture, everything else with a band holding the name. `headFigures`
 * chooses the texts for both, so this code only places them.
 */
import { enumType } from "@/common";
import type { NamedValue, Product } from "@/net/records/Product";
import { HSpaceing, Image } from "@/uiKit";
import { headFigures } from "./headFigures";
import styles from "./ProductHead.module.css";

const { INSURE, P2P, OVERSEAS_INVEST } = enumType.productType;

/** The top of a product's page. */
export function ProductHead({ product }: { product: Product }) {
  const { property, productReview } = product;
  // Decides three things together: picture or band, the headline's style with the gap below it,
  // and whether a review can follow.
  const isInsurance = property === INSURE;
  const { headline, figures } = headFigures(product);
  return (
    <div className={styles.head}>
      {isInsurance ? <Picture product={product} /> : <Band product={product} />}
      <Figure className={`${styles.headline} ${isInsurance ? "" : styles.onWhite}`} figure={headline} />
      {isInsurance && HSpaceing}
      <div className={styles.figures} data-small={property === OVERSEAS_INVEST || undefined}>
        {figures.map((figure, index) => (
          <Figure key={index} figure={figure} />
        ))}
      </div>
      {property !== P2P && !isInsurance && <p className={styles.review}>点评：{productReview}</p>}
    </div>
  );
}

/**
 * A missing status counts as 0 and shows that status's text. P2P products show no status at all.
 */
function Band({ product: { name, property, status = 0 } }: { product: Product }) {
  return (
    <>
      <div className={styles.band}>
        <strong data-lines={1}>{name}</strong>
        {property !== P2P && <span className={styles.status}>{enumType.product.status[status]}</span>}
      </div>
      {HSpaceing}
    </>
  );
}

/**
 * `||` also passes over empty addresses, so the first one with text wins. Without any, a gap
 * follows the image element.
 */
function Picture({ product: { pictureUrl, bigPic, smallPic } }: { product: Product }) {
  const uri = pictureUrl || bigPic || smallPic;
  return (
    <>
      <Image source={{ uri }} className={styles.picture} />
      {!uri && HSpaceing}
    </>
  );
}

/**
 * Used for the headline and the small figures alike. The value comes before its name.
 */
const Figure = ({ figure: { name, value }, className }: { figure: NamedValue; className?: string }) => (
  <div className={className}>
    <strong data-lines={1}>{value}</strong>
    <small data-lines={1}>{name}</small>
  </div>
);
