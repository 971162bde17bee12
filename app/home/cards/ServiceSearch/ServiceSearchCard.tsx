import { enumType, image, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { CardFactory } from "../../engine/CardFactory";
import styles from "./ServiceSearchCard.module.css";

/** The parameters that open the search for services. */
export const serviceSearch = { type: enumType.globalSearchType.service, singleSearch: true };

/** The header of the services, with a button that opens their search. */
export const ServiceSearchCard: CardFactory = (_config, { showModal }) => {
  const search = () => showModal(screenName.SEARCH, serviceSearch);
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
