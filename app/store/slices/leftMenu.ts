/**
 * Keeps the left menu's title and options together with the selected index. One action replaces
 * the menu and the other the index, and the reducer applies each without touching the rest.
 */
export interface LeftMenu {
  title: string;
  options: unknown[];
}

export interface LeftMenuState extends LeftMenu {
  /** The index of the selected option. */
  curSelect: number;
}

export const SET_LEFT_MENU = "SET_LEFT_MENU";
export const SET_CUR_SELECT = "SET_CUR_SELECT";

export const setLeftMenu = (menu: LeftMenu = { title: "", options: [] }) => ({ type: SET_LEFT_MENU, menu }) as const;
export const setCurSelect = (index = 0) => ({ type: SET_CUR_SELECT, index }) as const;

type LeftMenuAction = ReturnType<typeof setLeftMenu> | ReturnType<typeof setCurSelect>;

const initial: LeftMenuState = { title: "", options: [], curSelect: 0 };

export function leftMenu(state = initial, action: LeftMenuAction): LeftMenuState {
  switch (action.type) {
    case SET_LEFT_MENU:
      // Index 2 stays 2 under a new menu, until `setCurSelect()` puts it back to 0.
      return { ...action.menu, curSelect: state.curSelect };
    case SET_CUR_SELECT:
      return { ...state, curSelect: action.index };
    default:
      return state;
  }
}
