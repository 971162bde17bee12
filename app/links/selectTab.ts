import { navigation } from "@/navigation/navigation";
import { actions, store } from "@/store";

/** Selects one of the main screen's tabs, for whoever has no tab bar. What lies above the tabs stays there. */
export function selectTab(index: number): void {
  store.dispatch(actions.switchTabAction({ index }));
  navigation.switchToTab(index);
}
