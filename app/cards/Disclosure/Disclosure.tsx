/*
 * Draws a product's name above its disclosures, each with its date. The list is either complete or
 * cut, and the card doesn't expand by itself: the button for more calls the parent. Every press is
 * optional and passes on ids or the record.
 */
import { asArray } from "@/common/asArray";
import { convertDate } from "@/common/displayText";
import { asString } from "@/common/outsideValues";
import { BaseTouchable } from "@/components/baseControls";
import type { Id } from "@/net/records/Id";
import type { ProductDisclosure } from "@/net/records/ProductDisclosure";
import styles from "./Disclosure.module.css";

interface DisclosureProps {
  data: ProductDisclosure;
  /** If false, all disclosures are shown at once. */
  showMoreButton?: boolean;
  /**
   * Receives the kind of the entry, which can differ from that of its product.
   */
  onPress?: (id: Id, firstProperty?: number) => void;
  onLookInvestorPress?: (productId: Id, firstProperty?: number) => void;
  /**
   * Gets the whole product, including the entries that aren't shown.
   */
  onLookMorePress?: (data: ProductDisclosure) => void;
}

const SHOWN_AT_FIRST = 3;

/** A product with its disclosures. */
export function Disclosure({ data, showMoreButton = true, onPress, onLookInvestorPress, onLookMorePress }: DisclosureProps) {
  const { productId, productName, firstProperty } = data;
  // A product without disclosures gives an empty list, so just its header is drawn.
  const disclosures = asArray(data.disclosures);
  // Controls both the cut and the button, so they can't disagree: four entries give three and the
  // button, while three are all shown without it.
  const hasMore = showMoreButton && disclosures.length > SHOWN_AT_FIRST;
  return (
    <section className={styles.product}>
      <header className={styles.head}>
        <h2 data-lines={1}>{productName || "-"}</h2>
        <BaseTouchable className={styles.investors} onPress={() => onLookInvestorPress?.(productId, firstProperty)}>
          查看投资人
        </BaseTouchable>
      </header>
      {disclosures.slice(0, hasMore ? SHOWN_AT_FIRST : undefined).map((entry) => (
        <BaseTouchable key={entry.id} isRow className={styles.entry} onPress={() => onPress?.(entry.id, entry.firstProperty)}>
          <span className={styles.dot} />
          <span data-lines={1}>{`${convertDate(entry.createTime, "yyyymmdd") ?? "-"} ${asString(entry.introduction) ?? "-"}`}</span>
        </BaseTouchable>
      ))}
      {hasMore && (
        <BaseTouchable isRow className={styles.more} onPress={() => onLookMorePress?.(data)}>
          查看更多
        </BaseTouchable>
      )}
    </section>
  );
}
