import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { LeadsProduct } from "../../LeadsProduct/LeadsProduct";
import { RelatedProduct } from "../../RelatedProduct/RelatedProduct";
import type { PressedService, RelatedServices } from "../../RelatedProduct/RelatedServices";
import { HideableModule } from "../HideableModule/HideableModule";
import type { ProductBlock } from "../PageBlock";
import styles from "./Product.module.css";

interface Props {
  data: Omit<ProductBlock, "type">;
  /** Opens the picker, to choose the first services or to replace them. */
  onAdd: () => void;
  onShow: (service: PressedService) => void;
  /** The services that the page itself recommends, shown above the adviser's choice. */
  originPrds?: RelatedServices;
}

const inset = { margin: "0 15px 12px" };

/** The services that the adviser has attached to the page. */
export function Product({ data: { title, product }, onAdd, onShow, originPrds = {} }: Props) {
  // If all services have been withdrawn, the button to add some is shown again.
  const shown = product.some(({ entry }) => entry?.entity) ? product : [];
  const pencil = shown.length > 0 && (
    <BaseTouchable className={styles.edit} aria-label="更换推荐服务" onPress={() => onAdd()}>
      <img src={image.leads.headline.edit} alt="" />
    </BaseTouchable>
  );
  return (
    <HideableModule title={title} action={pencil} isWide>
      <RelatedProduct data={originPrds} customStyles={inset} onShow={onShow} />
      <LeadsProduct product={shown} onAdd={onAdd} onShow={onShow} />
    </HideableModule>
  );
}
