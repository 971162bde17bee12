/*
 * Stores loaded layouts, so that later requests can be answered from the state. Both actions carry
 * a key and its data, and the reducer files the data under that key in one of two tables, leaving
 * the other as it is.
 */
import type { Id } from "@/net/records/Id";
import type { LayoutField } from "@/net/records/LayoutField";

/** The product layouts that have been loaded since the sign-in. */
export interface NpdcState {
  /** Keyed by layout code. */
  layout: Record<string, LayoutRef>;
  /** Keyed by `templateId-layoutId`. */
  layoutUi: Record<string, LayoutField[]>;
}

export interface LayoutRef {
  layoutId: Id;
}

export const LAYOUT_SET = "LAYOUT_SET";
export const LAYOUT_UI_SET = "LAYOUT_UI_SET";

interface Cached<Data> {
  key: string;
  data: Data;
}

export const setLayout = (data: Cached<LayoutRef>) => ({ type: LAYOUT_SET, data }) as const;
export const setLayoutUi = (data: Cached<LayoutField[]>) => ({ type: LAYOUT_UI_SET, data }) as const;

type NpdcAction = ReturnType<typeof setLayout> | ReturnType<typeof setLayoutUi>;

export function npdc(state: NpdcState = { layout: {}, layoutUi: {} }, action: NpdcAction): NpdcState {
  switch (action.type) {
    case LAYOUT_SET:
      // Copies the table instead of writing to it, so earlier states stay unchanged. A layout with
      // the same key is replaced.
      return { ...state, layout: { ...state.layout, [action.data.key]: action.data.data } };
    case LAYOUT_UI_SET:
      return { ...state, layoutUi: { ...state.layoutUi, [action.data.key]: action.data.data } };
    default:
      return state;
  }
}
