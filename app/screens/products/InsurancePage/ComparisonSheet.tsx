import { useState } from "react";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import type { Id } from "@/net/records/Id";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { Button } from "@/uiKit";
import styles from "./ComparisonSheet.module.css";

interface Props {
  /** The products to choose from, by the name of their group. */
  groups: Readonly<Record<string, readonly Pick<InsuranceProduct, "productId" | "productName">[]>>;
  /** Called with the chosen products, in the order of the list. */
  onCompare: (productIds: Id[]) => void;
}

/** Lets the adviser choose the products to compare with the one on the page. */
export function ComparisonSheet({ groups, onCompare }: Props) {
  const [chosen, setChosen] = useState<readonly Id[]>([]);
  const toggle = (id: Id) => setChosen((before) => (before.includes(id) ? before.filter((one) => one !== id) : [...before, id]));
  const ids = Object.values(groups).flatMap((products) => products.map(({ productId }) => productId));

  return (
    <div className={styles.sheet}>
      <div className={styles.groups}>
        {Object.entries(groups).map(([name, products]) => (
          <section key={name} className={styles.group}>
            <h2>{name}</h2>
            <div>
              {products.map(({ productId, productName }) => (
                <BaseTouchable
                  key={productId}
                  aria-pressed={chosen.includes(productId)}
                  debounceMillisecond={0}
                  onPress={() => toggle(productId)}
                >
                  <span>{productName}</span>
                  <img src={screenPictures.product[chosen.includes(productId) ? "compareRemove" : "compareAdd"]} alt="" />
                </BaseTouchable>
              ))}
            </div>
          </section>
        ))}
      </div>
      <Button full onPress={() => onCompare(ids.filter((id) => chosen.includes(id)))}>
        查看对比
      </Button>
    </div>
  );
}
