import { api, image, screenName, track } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { CardFactory } from "../../engine/CardFactory";
import { useCardData } from "../../engine/useCardData";
import styles from "./SearchBarCard.module.css";

/** Opens the search and the messages. The bell has a dot while there are unread messages. */
export const SearchBarCard: CardFactory = ({ placeholder = "搜索产品\\保险\\事务\\活动", notiBadgeColor }, { pushModal }) => {
  const search = () => pushModal(screenName.SEARCH, { singleSearch: false, isComponent: true });
  const openMessages = (hasNoRead: boolean) => {
    track.point({ config: { _name: "home_message" }, hasNoRead });
    pushModal(screenName.MESSAGELIST, { title: "消息通知" });
  };

  return function SearchBar({ ref }) {
    const { data: messages } = useCardData(ref, () => api.getMessageList());
    const hasNoRead = Boolean(messages?.count);

    return (
      <div className={styles.bar}>
        <BaseTouchable className={styles.search} onPress={search}>
          <img src={image.card.search} alt="" />
          <span>{placeholder}</span>
        </BaseTouchable>
        <BaseTouchable className={styles.bell} onPress={() => openMessages(hasNoRead)}>
          <img src={image.card.searchbarMessageIcon} alt="消息通知" />
          {hasNoRead && <span aria-label="有未读消息" style={{ background: notiBadgeColor }} />}
        </BaseTouchable>
      </div>
    );
  };
};
