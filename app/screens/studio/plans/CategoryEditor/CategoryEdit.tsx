/*
 * Opens the shared category editor with a copy of an existing category's values and adds a button
 * that deletes it. Saving and deleting both report through `onConfirm`, and only deleting passes
 * no category.
 */
import { Button, HSpaceing } from "@/uiKit";
import { OWN_CATEGORY, OWN_CATEGORY_NAME, type CategoryLimit } from "../draft/categoryDraft";
import type { DraftCategory } from "../draft/PlanDraft";
import { CategoryEditor } from "./CategoryEditor";

export interface CategoryEditParams
  extends CategoryLimit, Pick<DraftCategory, "id" | "categoryId" | "categoryName" | "ratio" | "assetsProduct"> {
  /** Called without a category if the adviser has deleted it. */
  onConfirm: (category?: DraftCategory) => void;
}

/** Edits or deletes a category of a plan. */
export class CategoryEdit extends CategoryEditor<CategoryEditParams> {
  constructor(props: CategoryEdit["props"]) {
    const { id = 0, categoryId, categoryName, ratio, assetsProduct } = props;
    // The adviser's own category may carry just the default name. The field then starts empty, so
    // that this name isn't taken for one that was typed. A preset category keeps its name in any
    // case.
    const isNameless = categoryId === OWN_CATEGORY && categoryName === OWN_CATEGORY_NAME;
    const draft = { id, categoryId, categoryName: isNameless ? "" : categoryName, ratio, assetsProduct };
    super(props, { draft, isChosen: true });
  }

  readonly #delete = this.confirmAndSubmit("确定要删除该分类吗？", async () => {
    this.props.onConfirm();
    this.back();
    return true;
  });

  protected override renderEnd() {
    return (
      <>
        <Button full theme="light" danger onPress={this.#delete}>
          删除分类
        </Button>
        {HSpaceing}
      </>
    );
  }
}
