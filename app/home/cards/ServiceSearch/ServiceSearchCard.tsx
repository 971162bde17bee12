import { enumType, image, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { CardFactory } from "../../engine/CardFactory";
import styles from "./ServiceSearchCard.module.css";

/** The header of the services, with a button that opens their search. */
export const ServiceSearchCard: CardFactory = (_config, { showModal }) => {
  const search = () => showModal(screenName.SEARCH, { type: enumType.globalSearchType.service, singleSearch: true });
  return function ServiceSearch() {
    return (
      <header className={styles.bar}>
        <h1>服务</h1>
        <BaseTouchable className={styles.search} aria-label="搜索服务" onPress={search}>
          <img src={image.discovery.search} alt="" />
        </BaseTouchable>
      </header>
    );
  };
};
