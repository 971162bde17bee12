import { navigation } from "@/navigation/navigation";
import { actions, store } from "@/store";

/** Selects a tab of the main screen, for callers without access to the tab bar. Screens above the tabs stay open. */
export function selectTab(index: number): void {
  store.dispatch(actions.switchTabAction({ index }));
  navigation.switchToTab(index);
}
