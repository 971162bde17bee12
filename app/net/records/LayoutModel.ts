/** The modules of a product that the app can show. */
export type ModuleCode = "train" | "receive" | "attach" | "basic" | "detail" | "raise" | "value";

/** A tab or a button of a layout-configured detail page. */
export interface LayoutModel {
  id: number;
  /** A value of `ModuleCode`, or one that the app doesn't know. */
  code: string;
  modelId: number;
  modelName: string;
  icon?: string;
  /** 1 if it is shown. */
  status?: number;
  ordinal?: number;
}
