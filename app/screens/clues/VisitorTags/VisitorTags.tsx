/*
 * Shows a visitor's tags as toggle buttons grouped by category. A press goes from TagCategory to
 * #press, which checks the limit and drops repeats, and on to #change, which sends the request
 * and, on success, writes the result into the query's data. The buttons are drawn from that data,
 * so a refused change needs no rollback.
 */
import type { ReactNode } from "react";
import { api, global } from "@/common";
import { asArray } from "@/common/asArray";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { normalizeReply } from "@/net/normalizeReply";
import type { Visitor } from "@/net/records/Visitor";
import type { VisitorTag, VisitorTagCategory } from "@/net/records/VisitorTag";
import { Screen } from "@/uiKit";
import { boundTags, withBinding } from "./tagBinding";
import styles from "./VisitorTags.module.css";

export interface VisitorTagsParams {
  customer: Visitor;
  /** Called with all tags of the visitor after each change, even if this screen has closed. */
  tagsChange?: (tags: VisitorTag[]) => void;
}

const MAX_TAGS = 8;

/** Adds and removes tags of a visitor. The enterprise defines the tags. Each change is saved at once. */
export class VisitorTags extends Screen<VisitorTagsParams> {
  /**
   * Has to stay above #categories, because field initializers run from top to bottom and the query
   * depends on this id. Without an id there is no query and no tag to press, which is why #press
   * and #change can assert that both exist.
   */
  readonly #wechatInfoId = this.props.customer.wechatId;
  readonly #categories = this.#wechatInfoId
    ? this.requiredQuery(() => api.getInvestorTagCategoryList({ wechatInfoId: this.#wechatInfoId! }))
    : undefined;
  /**
   * The ids of tags whose change is unanswered. The set is modified in place, which React doesn't
   * notice, hence the forceUpdate after each modification.
   */
  readonly #waiting = new Set<number>();

  readonly #press = async ({ id, highlight }: VisitorTag): Promise<void> => {
    const { data: categories = [] } = this.#categories!;
    // Withdrawn tags count although they have no button: with eight bound and one of them hidden,
    // seven look selected and another is still refused. Removing is exempt from the limit.
    if (!highlight && boundTags(categories).length >= MAX_TAGS) return this.showToast(`最多可添加${MAX_TAGS}个标签`);
    // Until the reply arrives, highlight still has its old value, so a second press would send the
    // same request again.
    if (this.#waiting.has(id)) return;
    this.#waiting.add(id);
    this.forceUpdate();
    await this.#change(id, !highlight);
    this.#waiting.delete(id);
    this.forceUpdate();
  };

  async #change(tagId: number, isBound: boolean): Promise<void> {
    const change = isBound ? api.investorTagBind : api.investorTagUnbind;
    const { success, msg } = normalizeReply(await change({ tagId, wechatInfoId: this.#wechatInfoId! }));
    if (!success) return this.toast.showOnAnyScreen(msg || global.NTB_SERVER_ERROR);
    // The updater works on the data as it is when the reply arrives, so overlapping changes of two
    // tags don't overwrite each other.
    this.#categories!.setData((categories) => withBinding(categories, tagId, isBound));
    // Reads the data after setData, so that the reported list includes this change.
    this.props.tagsChange?.(boundTags(this.#categories!.data!));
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
    return this.#categories?.data?.map((category) => (
      <TagCategory key={category.id} category={category} waiting={this.#waiting} onPress={this.#press} />
    ));
  }
}

interface TagCategoryProps {
  category: VisitorTagCategory;
  /** The ids of the tags that are being changed. */
  waiting: ReadonlySet<number>;
  onPress: (tag: VisitorTag) => void;
}

/** Hidden if the category has no tags. If all its tags have been withdrawn, only the name is shown. */
function TagCategory({ category: { name, tags }, waiting, onPress }: TagCategoryProps) {
  const all = asArray(tags);
  if (all.length === 0) return null;
  return (
    <section className={styles.category}>
      <h2>{name}</h2>
      <div className={styles.tags}>
        {all
          .filter(({ visible }) => visible === true)
          .map((tag) => (
            <BaseTouchable
              key={tag.id}
              aria-pressed={tag.highlight === true}
              aria-busy={waiting.has(tag.id)}
              className={styles.tag}
              onPress={() => onPress(tag)}
            >
              {tag.name}
            </BaseTouchable>
          ))}
      </div>
    </section>
  );
}
