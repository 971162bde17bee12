import type { ScrollValue } from "./ScrollValue";

/** What swipeable pages tell the bar above them. */
export interface TabBarProps {
  tabs: string[];
  activeTab: number;
  goToPage: (index: number) => void;
  /** The open page's index, and on the way to the next one the part of the way that is done. */
  scrollValue: ScrollValue;
}
