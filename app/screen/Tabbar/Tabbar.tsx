import { Component } from "react";
import type { TabItem } from "@/common/tabModel";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import type { Navigator } from "@/navigation/Navigator";
import { actions, store } from "@/store";
import styles from "./Tabbar.module.css";

interface Props {
  navigator?: Navigator;
  /** The position of the tab whose screen draws this bar. */
  index: number;
  tabs: TabItem[];
  /** The number of tabs to show, from the first. All if missing. */
  visibleLength?: number;
}

const ICON_SIZE = 18;

export class Tabbar extends Component<Props> {
  /** `index` never changes, because each tab's screen has a tab bar of its own. */
  override shouldComponentUpdate({ tabs }: Props): boolean {
    return tabs !== this.props.tabs;
  }

  tabSelected(index: number): void {
    store.dispatch(actions.switchTabAction({ index }));
    this.props.navigator?.switchToTab(index);
  }

  override render() {
    const { index, tabs, visibleLength = tabs.length } = this.props;
    return (
      <div className={styles.bar} role="tablist">
        {tabs.slice(0, visibleLength).map((tab, position) => (
          <BaseTouchable key={position} role="tab" aria-selected={position === index} onPress={() => this.tabSelected(position)}>
            <TabIcon tab={tab} selected={position === index} />
            {tab.title}
          </BaseTouchable>
        ))}
      </div>
    );
  }
}

function TabIcon({ tab: { icon, iconSize = ICON_SIZE }, selected }: { tab: TabItem; selected: boolean }) {
  return <img src={selected ? icon.selected : icon.normal} alt="" width={iconSize} height={iconSize} />;
}
