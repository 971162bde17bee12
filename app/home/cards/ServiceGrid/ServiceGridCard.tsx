import { useSyncExternalStore } from "react";
import { screenName, slicePerSize, track } from "@/common";
import { actions, store } from "@/store";
import type { ServiceCategory } from "@/store/slices/service";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CategoryItem } from "./CategoryItem";
import styles from "./ServiceGridCard.module.css";

const HEIGHT = "calc(160 * var(--unit))";

/** The categories of the enterprise's services. The store keeps them for all pages. */
export const ServiceGridCard: CardFactory = (config, page) => {
  const { context, open, pushModal } = page;
  const load = () => store.dispatch(actions.fetchCateGoryList({ token: context.token, assets: config.assets ?? "" }));

  const openCategory = ({ id, name, propertyName, action }: ServiceCategory) => {
    if (action) return open(action);
    const [first_property, property] = String(propertyName ?? "").split("/");
    track.point({ config, item: { first_property, property, product_type: name, card_item_numbers: 0 } }, "item_press");
    return pushModal(screenName.SERVICE_LIST, { context, data: { id } });
  };

  return function ServiceGrid({ ref }) {
    const { isPending } = useCardData(ref, load);
    const categories = useSyncExternalStore(store.subscribe, () => store.getState().service.categoryList);
    if (categories.length === 0) return isPending ? <CardPlaceholder height={HEIGHT} /> : null;
    return (
      <div className={styles.grid}>
        {slicePerSize(categories.slice(0, 8), 4).map((row, index) => (
          <div key={index} className={styles.row}>
            {row.map((category) => (
              <CategoryItem key={category.name} category={category} onPress={() => openCategory(category)} />
            ))}
          </div>
        ))}
      </div>
    );
  };
};
