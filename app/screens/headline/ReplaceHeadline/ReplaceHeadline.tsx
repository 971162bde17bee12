import type { FinanceBlock, PageBlock } from "@/cards/SharePageModules/PageBlock";
import { api } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { HeadlineItem } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";
import { withMessage } from "@/net/withMessage";
import { Screen } from "@/uiKit";
import { emitPaperChange } from "../paperChanges";
import { CandidateCard } from "./CandidateCard";
import styles from "./ReplaceHeadline.module.css";

interface CandidateGroup {
  /** The id of the paper's block that contains the items. */
  id: string;
  items: readonly HeadlineItem[];
}

export interface ReplaceHeadlineParams {
  /** The paper's blocks, including the adviser's changes. */
  data: readonly PageBlock[];
  /**
   * True if the adviser has commented on the current headline. Replacing the headline deletes the comment for good, even if
   * the adviser chooses the same headline again later.
   */
  hasOpinion?: boolean;
}

interface State {
  /** The new headline. Missing while the current one is selected. */
  picked?: HeadlineItem;
}

/** Saves the new headline and updates the open paper, even if this screen was closed before the reply. */
async function replace(item: HeadlineItem, uriId: Id, token: string | null) {
  const reply = await withMessage(api.replaceFinance, "替换失败")({ token, itemId: item.id, uriId });
  if (reply.success) emitPaperChange("REPLACE", item, uriId);
  return reply;
}

/** Replaces the paper's headline with another of its items. */
export class ReplaceHeadline extends Screen<ReplaceHeadlineParams, State> {
  readonly #headline = this.props.data.find((block): block is FinanceBlock => block.type === "FINANCE");
  readonly #groups = candidatesIn(this.props.data);

  /** Selects a headline. The current one isn't saved again, because that would delete its comment. */
  #pick(item: HeadlineItem): void {
    this.setState({ picked: this.#isCurrent(item) ? undefined : item });
  }

  readonly #isCurrent = ({ id }: HeadlineItem): boolean => isSameId(id, this.#headline?.items?.[0]?.id);

  readonly #replace = async (): Promise<boolean> => {
    const { picked } = this.state;
    if (!picked || !this.#headline) return false;
    const { success } = await this.callServer(replace, picked, this.#headline.id, this.token);
    if (success) this.back();
    return success;
  };

  readonly #save = this.props.hasOpinion
    ? this.confirmAndSubmit("更换后，您对当前头条的评论将被删除，确定更换吗？", this.#replace)
    : this.submitOnce(this.#replace);

  override renderHeader() {
    return this.headerWith({ rightTitle: "保存", rightState: this.state.picked !== undefined, onPressRight: this.#save });
  }

  override renderBody() {
    const { picked } = this.state;
    const isSelected = (item: HeadlineItem) => (picked ? isSameId(item.id, picked.id) : this.#isCurrent(item));
    return (
      <div role="radiogroup" aria-labelledby="headline-hint" className={styles.page}>
        <p id="headline-hint" className={styles.hint}>
          已选中内容自动显示到财经头条模块中
        </p>
        {this.#groups.map(({ id, items }) =>
          items.map((item) => (
            <CandidateCard key={`${id} ${item.id}`} item={item} isSelected={isSelected(item)} onPress={() => this.#pick(item)} />
          )),
        )}
      </div>
    );
  }
}

/** Returns the possible headlines in the order of the paper: the current one and the items of the common blocks. */
function candidatesIn(blocks: readonly PageBlock[]): CandidateGroup[] {
  return blocks.flatMap((block) => {
    if (block.type !== undefined && block.type !== "FINANCE") return [];
    const { type, id, items = [] } = block;
    return { id: String(id), items: type === "FINANCE" ? items.slice(0, 1) : items };
  });
}
