import { memo } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { ChosenService } from "@/net/records/ChosenService";
import { RelatedProduct } from "../RelatedProduct/RelatedProduct";
import type { PressedService, RelatedServices } from "../RelatedProduct/RelatedServices";
import styles from "./LeadsProduct.module.css";

interface LeadsProductProps {
  product?: readonly ChosenService[];
  onAdd: () => void;
  /** The service's `itemKey` is its index in `product`. */
  onShow: (service: PressedService) => void;
}

/** The services that the adviser recommends on a shared page, or a button to add some. */
export const LeadsProduct = memo(function LeadsProduct({ product, onAdd, onShow }: LeadsProductProps) {
  if (!product?.length)
    return (
      <BaseTouchable className={styles.invitation} onPress={() => onAdd()}>
        <img src={image.leads.headline.productAdd} alt="" />
        <span>添加推荐服务</span>
        <small>添加推荐服务后再分享更容易获客哦~</small>
      </BaseTouchable>
    );
  return (
    <div className={styles.services}>
      {product.map((chosen, index) => (
        <RelatedProduct key={index} itemKey={index} data={sectionOf(chosen)} onShow={onShow} />
      ))}
    </div>
  );
});

/** Returns an empty section for unknown kinds, and for services that no longer exist. */
function sectionOf({ entry }: ChosenService): RelatedServices {
  if (!entry?.entity) return {};
  switch (entry.realm) {
    case "PRODUCT":
      return { investServices: [entry.entity], hideServiceSlogan: true };
    case "INS":
      return { insServices: [entry.entity], hideINSSlogan: true };
    case "LM":
      return { businessServices: [entry.entity], hideLMSlogan: true };
    default:
      return {};
  }
}
