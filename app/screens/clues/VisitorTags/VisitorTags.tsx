import type { ReactNode } from "react";
import { api, listOf } from "@/common";
import { answerOf } from "@/net/answerOf";
import type { Visitor } from "@/net/records/Visitor";
import type { VisitorTag, VisitorTagCategory } from "@/net/records/VisitorTag";
import { Screen } from "@/uiKit";
import { onceStored, storing } from "../parts/tagChanges";
import { boundTags, withBinding } from "./tagBinding";
import { TagCategory } from "./TagCategory";
import styles from "./VisitorTags.module.css";

export interface VisitorTagsParams {
  customer: Visitor;
  /** Told all tags of the visitor after each change, also after this screen has closed. */
  tagsChange?: (tags: VisitorTag[]) => void;
}

interface State {
  categories: VisitorTagCategory[];
  /** Tags whose change is on its way. */
  waiting: number[];
}

const MOST = 8;

const categoriesFor = (wechatInfoId: string) => onceStored(() => api.getInvestorTagCategoryList({ wechatInfoId }));

/** Gives a visitor the enterprise's tags, and takes them away. Each change is stored at once. */
export class VisitorTags extends Screen<VisitorTagsParams, State> {
  readonly #wechatInfoId = this.props.customer.wechatId;
  /** The state of a closed screen no longer changes, and its last changes still count. */
  #categories: VisitorTagCategory[] = [];
  readonly #waiting = new Set<number>();

  constructor(props: VisitorTags["props"]) {
    super(props);
    this.state = { ...this.state, categories: [], waiting: [] };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.#wechatInfoId) void this.#load(this.#wechatInfoId);
  }

  async #load(wechatInfoId: string): Promise<void> {
    const { data } = await this.untilLoaded(categoriesFor, wechatInfoId);
    this.#categories = listOf(data);
    this.#show();
  }

  #show(): void {
    this.setState({ categories: this.#categories, waiting: [...this.#waiting] });
  }

  readonly #press = async ({ id: tagId, highlight }: VisitorTag): Promise<void> => {
    if (!highlight && boundTags(this.#categories).length >= MOST) return this.showToast(`最多可添加${MOST}个标签`);
    if (this.#waiting.has(tagId)) return;
    this.#waiting.add(tagId);
    this.#show();
    const change = highlight ? api.investorTagUnbind : api.investorTagBind;
    const { success, msg, unsaved } = answerOf(await storing(change({ tagId, wechatInfoId: this.#wechatInfoId! })));
    this.#waiting.delete(tagId);
    if (success) this.#categories = withBinding(this.#categories, tagId, !highlight);
    this.#show();
    if (success) this.props.tagsChange?.(boundTags(this.#categories));
    else this.toast.tellAnywhere(msg);
    if (unsaved === "maybe") await this.#readAnew();
  };

  /** A change got no reply. */
  async #readAnew(): Promise<void> {
    const { data } = answerOf(await categoriesFor(this.#wechatInfoId!));
    if (!data) return;
    this.#categories = listOf(data);
    this.#show();
    this.props.tagsChange?.(boundTags(this.#categories));
  }

  override renderAround(body: ReactNode) {
    return (
      <>
        <p className={styles.introduction}>添加线索标签后，投资偏好预测、产品喜好程度等信息会更加精准</p>
        {body}
      </>
    );
  }

  override renderBody() {
    const { categories, waiting } = this.state;
    return categories.map((category) => <TagCategory key={category.id} category={category} waiting={waiting} onPress={this.#press} />);
  }
}
