import type { ScrollValue } from "./ScrollValue";

/** The props that swipeable pages pass to their tab bar. */
export interface TabBarProps {
  tabs: string[];
  activeTab: number;
  goToPage: (index: number) => void;
  /** The index of the open page. A fraction while the pages are swiped: 1.5 is halfway between the second and the third. */
  scrollValue: ScrollValue;
}
