import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./SearchEntry.module.css";

/** Looks like a search field, and opens the search for visitors. */
export const SearchEntry = ({ onPress }: { onPress: () => void }) => (
  <BaseTouchable className={styles.entry} onPress={onPress}>
    <img src={image.search.searchIcon} alt="" />
    搜索全部联系人
  </BaseTouchable>
);
