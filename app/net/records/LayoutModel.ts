/** A tab or a button of a layout-configured detail page. */
export interface LayoutModel {
  id: number;
  /** "train", "receive", "attach", "basic", "detail", "raise" or "value". */
  code: string;
  modelId: number;
  modelName: string;
  icon?: string;
  /** 1 when it is shown. */
  status?: number;
  ordinal?: number;
}
