import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./ListTools.module.css";

interface Props {
  isMenuOpen: boolean;
  onSearch: () => void;
  onSort: () => void;
  onShare: () => void;
}

/** What can be done with the whole list, in the header. */
export const ListTools = ({ isMenuOpen, onSearch, onSort, onShare }: Props) => (
  <div className={styles.tools}>
    <BaseTouchable className={styles.tool} aria-label="搜索" onPress={onSearch}>
      <img src={image.icon.commonSearch} alt="" />
    </BaseTouchable>
    <BaseTouchable className={styles.tool} aria-label="排序" aria-expanded={isMenuOpen} debounceMillisecond={0} onPress={onSort}>
      <img src={image.education.filter} alt="" />
    </BaseTouchable>
    <BaseTouchable className={styles.tool} aria-label="分享" onPress={onShare}>
      <img src={image.education.share} alt="" />
    </BaseTouchable>
  </div>
);
