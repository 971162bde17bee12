/** Product layouts that were fetched once, kept until the process ends. */
export interface NpdcState {
  /** By layout code. */
  layout: Record<string, unknown>;
  /** By `templateId-layoutId`. */
  layoutUi: Record<string, unknown>;
}

export const LAYOUT_SET = "LAYOUT_SET";
export const LAYOUT_UI_SET = "LAYOUT_UI_SET";

interface CachedLayout {
  key: string;
  data: unknown;
}

export const setLayout = (data: CachedLayout) => ({ type: LAYOUT_SET, data }) as const;
export const setLayoutUi = (data: CachedLayout) => ({ type: LAYOUT_UI_SET, data }) as const;

type NpdcAction = ReturnType<typeof setLayout> | ReturnType<typeof setLayoutUi>;

export function npdc(state: NpdcState = { layout: {}, layoutUi: {} }, action: NpdcAction): NpdcState {
  switch (action.type) {
    case LAYOUT_SET:
      return { ...state, layout: { ...state.layout, [action.data.key]: action.data.data } };
    case LAYOUT_UI_SET:
      return { ...state, layoutUi: { ...state.layoutUi, [action.data.key]: action.data.data } };
    default:
      return state;
  }
}
