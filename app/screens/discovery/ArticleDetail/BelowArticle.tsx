import type { PressedService, RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { Product } from "@/cards/SharePageModules/SharePageModules";
import type { ChosenService } from "@/net/records/ChosenService";
import { Setting } from "@/uiKit";
import styles from "./ArticleDetail.module.css";

interface Props {
  /** The services that the article recommends. */
  services: RelatedServices;
  /** The services that the adviser has added. */
  own: readonly ChosenService[];
  isOnCard: boolean;
  onPick: () => void;
  onOpen: (service: PressedService) => void;
  onRecommend: (isRecommended: boolean) => void;
}

/** The services below an article, and the switch that puts it on the adviser's smart card. */
export function BelowArticle({ services, own, isOnCard, onPick, onOpen, onRecommend }: Props) {
  return (
    <>
      <Product data={{ title: "推荐服务", product: own }} originPrds={services} onAdd={onPick} onShow={onOpen} />
      <div className={styles.recommendation}>
        <Setting
          type="switch"
          followsValue
          item={{ name: "推荐到我的智能名片", value: isOnCard }}
          onPress={(isWanted) => onRecommend(isWanted === true)}
        />
      </div>
    </>
  );
}
