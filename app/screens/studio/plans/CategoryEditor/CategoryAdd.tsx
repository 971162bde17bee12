/*
 * Starts the shared category editor with an empty draft.
 */
import { OWN_CATEGORY, type CategoryLimit } from "../draft/categoryDraft";
import type { DraftCategory } from "../draft/PlanDraft";
import { CategoryEditor } from "./CategoryEditor";

export interface CategoryAddParams extends CategoryLimit {
  onConfirm: (category: DraftCategory) => void;
}

const empty: DraftCategory = { id: 0, categoryId: OWN_CATEGORY, categoryName: "", ratio: "", assetsProduct: [] };

export class CategoryAdd extends CategoryEditor<CategoryAddParams> {
  constructor(props: CategoryAdd["props"]) {
    // With `isChosen: false`, products can't be added until a category has been picked, although
    // the draft already holds `OWN_CATEGORY`.
    super(props, { draft: empty, isChosen: false });
  }
}
