/*
 * Shows the tab bar with all its tabs, then with only the first three, of which the last is
 * selected.
 */
import { tabModel } from "@/common/tabModel";
import { store } from "@/store";
import { Tabbar } from "./Tabbar";

const { tabs } = tabModel.tabData({ token: null, user: null }, store)[0]!.passProps;

export default {
  五个标签: (
    <div style={{ height: 50 }}>
      <Tabbar index={0} tabs={tabs} />
    </div>
  ),
  只显示前三个: (
    <div style={{ height: 50 }}>
      <Tabbar index={2} tabs={tabs} visibleLength={3} />
    </div>
  ),
};
