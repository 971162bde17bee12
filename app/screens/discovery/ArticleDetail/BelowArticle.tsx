import { RelatedProduct } from "@/cards/RelatedProduct/RelatedProduct";
import type { PressedService, RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { Product, Slogan } from "@/cards/SharePageModules/SharePageModules";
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

const inset = { margin: "0 14px 12px" };

/** The services below an article, and the switch that puts it on the adviser's smart card. */
export function BelowArticle({ services, own, isOnCard, onPick, onOpen, onRecommend }: Props) {
  const { investServices = [], insServices = [], businessServices = [] } = services;
  const originPrds = [...insServices, ...investServices, ...businessServices].filter((service) => service != null);
  return (
    <>
      <Slogan title="推荐服务" />
      <RelatedProduct data={services} customStyles={inset} onShow={onOpen} />
      <Product data={{ product: own }} noTitleBlock originPrds={originPrds} onAdd={onPick} onShow={onOpen} />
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
