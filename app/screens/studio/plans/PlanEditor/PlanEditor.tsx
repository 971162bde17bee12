import { api, screenName } from "@/common";
import { parseAmount } from "@/common/parseAmount";
import { alert } from "@/native/dialogs/alert";
import type { ScreenProps } from "@/navigation/ScreenProps";
import type { ApiResult } from "@/net/call";
import type { AssetsPlan, AssetsPlanForm } from "@/net/records/AssetsPlan";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { remainingPoints, pointsOf, TOTAL_POINTS } from "../draft/basisPoints";
import { draftFromTemplate } from "../draft/draftOf";
import type { DraftCategory, DraftProduct, PlanDraft } from "../draft/PlanDraft";
import { canAddCategory, planForm } from "../draft/planForm";
import { suitsPlan } from "../draft/productAmounts";
import { openPlannedProduct } from "../parts/openPlannedProduct";
import { totalEditorParams } from "../totalEditorParams";
import { AddCategory } from "./AddCategory";
import { CategoryPage } from "./CategoryPage";
import { DraftView } from "./DraftView";
import { PlanFields } from "./PlanFields";

/** The differences between `PlanAdd` and `PlanEdit`. */
interface Task {
  draft: PlanDraft;
  isNew: boolean;
  save: (form: AssetsPlanForm) => Promise<ApiResult>;
}

interface State {
  draft: PlanDraft;
  /** The name of the template that the draft is based on. */
  template?: string;
}

/** Edits an asset plan: its name and introduction, the total, and how categories and products divide it. */
export class PlanEditor<Params = {}> extends Screen<Params, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #task: Task;

  constructor(props: ScreenProps & Params, task: Task) {
    super(props);
    this.#task = task;
    this.state = { ...this.state, draft: task.draft };
  }

  #change(changes: Partial<PlanDraft>): void {
    this.setState(({ draft }) => ({ draft: { ...draft, ...changes } }));
  }

  #enterTotal(): void {
    this.pushModal(screenName.EDITOR, {
      ...totalEditorParams,
      keyboardType: "integer",
      onChangeValue: (value) => {
        // The total can't be changed later, and a total of 0 couldn't be divided.
        if (parseAmount(value) > 0) this.#change({ totalAmount: value });
        else this.showToast("金额须大于0");
      },
    });
  }

  #pickTemplate(): void {
    this.pushModal(screenName.STRATEGY_TEMPLATE_LIST, { onSelect: (template, amount) => void this.#applyTemplate(template, amount) });
  }

  async #applyTemplate({ id, name }: AssetsPlan, amount: string | number): Promise<void> {
    const before = this.state.draft;
    const { data } = await this.callServer(api.getAssetsDetail, { value: id });
    if (!data) return;
    this.setState(({ draft }) => {
      const filled = { ...draftFromTemplate(data, amount), name };
      // Keeps what the adviser has entered while the template was loading.
      if (draft.name !== before.name) filled.name = draft.name;
      if (draft.introduction !== before.introduction) filled.introduction = draft.introduction;
      const added = draft.assetsCategory.filter((category) => !before.assetsCategory.includes(category));
      return { draft: { ...filled, assetsCategory: [...filled.assetsCategory, ...added] }, template: name };
    });
  }

  /**
   * Returns the largest amount that a category can take: the free share of the plan and the category's current share, which
   * is `ratio` percent.
   */
  #limitFor(ratio: number | string = 0) {
    const { assetsCategory, totalAmount = 0 } = this.state.draft;
    return { amount: ((remainingPoints(assetsCategory) + pointsOf(ratio)) * parseAmount(totalAmount)) / TOTAL_POINTS, totalAmount };
  }

  #addCategory(): void {
    const onConfirm = (added: DraftCategory) =>
      this.setState(({ draft }) => ({ draft: { ...draft, assetsCategory: [...draft.assetsCategory, added] } }));
    this.pushModal(screenName.STRATEGY_CATEGORY_ADD, { ...this.#limitFor(), onConfirm });
  }

  #editCategory(edited: DraftCategory): void {
    const { id, categoryId, categoryName, ratio, assetsProduct } = edited;
    const category = { id, categoryId, categoryName, ratio, assetsProduct };
    const onConfirm = (changed?: DraftCategory) =>
      this.setState(({ draft }) => {
        const all = draft.assetsCategory;
        const index = all.indexOf(edited);
        // If a template has replaced the categories meanwhile, the edited one is added to the new ones.
        const place = index < 0 ? all.length : index;
        return { draft: { ...draft, assetsCategory: all.toSpliced(place, 1, ...(changed ? [{ ...edited, ...changed }] : [])) } };
      });
    this.pushModal(screenName.STRATEGY_CATEGORY_EDIT, { ...category, ...this.#limitFor(ratio), onConfirm });
  }

  #explainMark(category: DraftCategory): void {
    alert("产品金额未填写", "该分类下有产品金额未设置\n请先补充产品建议金额", [
      { text: "知道了", style: "cancel" },
      { text: "去编辑", onPress: () => this.#editCategory(category) },
    ]);
  }

  readonly #openProduct = this.oneAtATime(({ productId: id, name, newTemplate }: DraftProduct) =>
    openPlannedProduct(this, { id, name, newTemplate }),
  );

  readonly #save = this.submitOnce(async () => {
    const { save, isNew } = this.#task;
    const { success } = await this.callServer(withFallbackMessage(save, "保存失败"), planForm(this.state.draft, isNew));
    if (success) this.backWithToast("保存成功");
    return success;
  });

  /** The draft's categories. `isMarked` is true if a template's amounts don't suit the total. */
  get #categories() {
    const { assetsCategory, totalAmount } = this.state.draft;
    return assetsCategory.map((category) => ({ ...category, isMarked: !suitsPlan(category, totalAmount, !this.#task.isNew) }));
  }

  override renderHeader() {
    const categories = this.#categories;
    const isComplete = remainingPoints(categories) === 0 && !categories.some(({ isMarked }) => isMarked);
    return this.headerWith({ rightTitle: "保存", rightState: isComplete, onPressRight: this.#save });
  }

  override renderBody() {
    const { draft, template } = this.state;
    return (
      <DraftView
        categories={this.#categories}
        left={remainingPoints(draft.assetsCategory) / 100}
        head={
          <PlanFields
            draft={draft}
            template={template}
            onPickTemplate={() => this.#pickTemplate()}
            onEnterTotal={() => this.#enterTotal()}
            onChange={(changes) => this.#change(changes)}
          />
        }
        belowPie={<AddCategory isEnabled={canAddCategory(draft)} onPress={() => this.#addCategory()} />}
        renderCategory={({ assetsProduct }, index) => (
          <CategoryPage
            products={assetsProduct}
            onOpen={this.#openProduct}
            onEdit={() => this.#editCategory(draft.assetsCategory[index]!)}
          />
        )}
        onMark={(index) => this.#explainMark(draft.assetsCategory[index]!)}
      />
    );
  }
}
