import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { LeadsProduct } from "../../LeadsProduct/LeadsProduct";
import type { PressedService } from "../../RelatedProduct/RelatedServices";
import { HideableModule } from "../HideableModule/HideableModule";
import type { ProductBlock } from "../PageBlock";
import styles from "./Product.module.css";

interface Props {
  data: Omit<ProductBlock, "type">;
  /** Opens the picker, for the first services and for others. */
  onAdd: () => void;
  onShow: (service: PressedService) => void;
  /** The page has a heading of its own. */
  noTitleBlock?: boolean;
  /** What the page recommends by itself, above the adviser's choice. */
  originPrds?: readonly object[];
}

/** The services that the adviser attaches to the page. */
export function Product({ data: { title, product }, onAdd, onShow, noTitleBlock = false, originPrds = [] }: Props) {
  // With nothing to show for them, all being withdrawn, there is as much to add as without any.
  const shown = product.some(({ entry }) => entry?.entity) ? product : [];
  const pencil = shown.length > 0 && (
    <BaseTouchable className={styles.edit} aria-label="更换推荐服务" onPress={() => onAdd()}>
      <img src={image.leads.headline.edit} alt="" />
    </BaseTouchable>
  );
  return (
    <HideableModule title={noTitleBlock ? undefined : title} action={pencil} isWide>
      <div className={noTitleBlock && originPrds.length > 0 ? styles.below : undefined}>
        <LeadsProduct product={shown} onAdd={onAdd} onShow={onShow} />
      </div>
    </HideableModule>
  );
}
