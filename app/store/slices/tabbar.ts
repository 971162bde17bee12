/*
 * Keeps the main screen's tabs and the index of the chosen one. Each has its own action, and the
 * reducer replaces one without changing the other.
 */
import type { TabDescriptor } from "@/common/tabModel";

export interface TabbarState {
  /** The tabs of the running main screen. */
  tabModal: TabDescriptor[];
  /**
   * The reducer stores the payload of `switchTabAction` as it is, so the number itself is found at
   * `index.index`.
   */
  index: { index: number };
}

export const SWITCH_TABBAR = "SWITCH_TABBAR";
export const LOAD_TABMODAL = "LOAD_TABMODAL";

export const switchTabAction = (data: { index: number }) => ({ type: SWITCH_TABBAR, data }) as const;
export const loadTabModalAction = (data: TabDescriptor[]) => ({ type: LOAD_TABMODAL, data }) as const;

type TabbarAction = ReturnType<typeof switchTabAction> | ReturnType<typeof loadTabModalAction>;

const initial: TabbarState = { tabModal: [], index: { index: 0 } };

export function tabbar(state = initial, action: TabbarAction): TabbarState {
  switch (action.type) {
    case LOAD_TABMODAL:
      return { ...state, tabModal: action.data };
    case SWITCH_TABBAR:
      return { ...state, index: action.data };
    default:
      return state;
  }
}
