import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { LeadsProduct } from "../../LeadsProduct/LeadsProduct";
import type { PressedService } from "../../RelatedProduct/RelatedServices";
import { HideableModule } from "../HideableModule/HideableModule";
import type { ProductBlock } from "../PageBlock";
import styles from "./Product.module.css";

interface Props {
  data: Omit<ProductBlock, "type">;
  /** Opens the picker, to choose the first services or to replace them. */
  onAdd: () => void;
  onShow: (service: PressedService) => void;
  /** Leaves out the title, for pages that have a heading of their own. */
  noTitleBlock?: boolean;
  /** The services that the page itself recommends, above the adviser's choice. */
  originPrds?: readonly object[];
}

/** The services that the adviser has attached to the page. */
export function Product({ data: { title, product }, onAdd, onShow, noTitleBlock = false, originPrds = [] }: Props) {
  // If all services have been withdrawn, the button to add some is shown again.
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
