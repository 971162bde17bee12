import type { TabItem } from "@/common/tabModel";
import type { Navigator } from "@/navigation/Navigator";
import { actions, store } from "@/store";
import styles from "./Tabbar.module.css";

interface TabbarProps {
  navigator?: Navigator;
  /** The position of the tab whose screen draws this bar. */
  index: number;
  tabs: TabItem[];
  /** How many tabs are shown, from the first on; missing means all. */
  visibleLength?: number;
}

const ICON_SIZE = 18;

export function Tabbar({ navigator, index, tabs, visibleLength = tabs.length }: TabbarProps) {
  const select = (position: number) => {
    store.dispatch(actions.switchTabAction({ index: position }));
    navigator?.switchToTab(position);
  };

  return (
    <nav className={styles.bar} role="tablist">
      {tabs.slice(0, visibleLength).map((tab, position) => (
        <button key={tab.screenName} type="button" role="tab" aria-selected={position === index} onClick={() => select(position)}>
          <TabIcon tab={tab} selected={position === index} />
          {tab.title}
        </button>
      ))}
    </nav>
  );
}

function TabIcon({ tab: { icon, iconSize = ICON_SIZE }, selected }: { tab: TabItem; selected: boolean }) {
  return <img src={selected ? icon.selected : icon.normal} alt="" width={iconSize} height={iconSize} />;
}
