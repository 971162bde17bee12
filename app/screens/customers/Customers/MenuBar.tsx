/*
 * Draws the buttons for the two menus and the search, and leaves it to the parent to keep track of
 * which menu is open.
 */
import { image } from "@/common/image";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./MenuBar.module.css";

export type Menu = "order" | "filter";

interface MenuBarProps {
  openMenu?: Menu;
  /**
   * Also called for the menu that is already open, so the parent decides whether that closes it.
   */
  onToggle: (menu: Menu) => void;
  onSearch: () => void;
}

/** What can be done with the list below. */
export function MenuBar({ openMenu, onToggle, onSearch }: MenuBarProps) {
  const menu = (key: Menu, name: string) => (
    <BaseTouchable isRow aria-expanded={key === openMenu} debounceMillisecond={0} onPress={() => onToggle(key)}>
      {name}
      <img src={image.investor.triangleBlue} alt="" />
    </BaseTouchable>
  );
  return (
    <div className={styles.bar}>
      {menu("order", "排序")}
      {menu("filter", "筛选")}
      <BaseTouchable isRow onPress={onSearch}>
        搜索
      </BaseTouchable>
    </div>
  );
}
