/*
 * Lets the adviser write a comment of up to 500 characters on the first item of a finance block.
 * The text starts as the item's first comment and lives in the screen's state while it is edited.
 * Saving sends it to the server, announces the result through `emitPaperChange`, and then leaves
 * the screen. After a failure, the screen stays open with the text, so that the adviser can try
 * again.
 */
import { createRef } from "react";
import { AdviserName } from "@/cards/SharePageModules/Finance/AdviserName";
import type { FinanceBlock } from "@/cards/SharePageModules/PageBlock";
import { api } from "@/common";
import { BaseTextInput } from "@/components/baseControls";
import type { TextField } from "@/components/baseControls/BaseTextInput";
import type { Id } from "@/net/records/Id";
import { withMessage } from "@/net/withMessage";
import { Screen } from "@/uiKit";
import { emitPaperChange } from "../paperChanges";
import styles from "./CommentHeadline.module.css";

export interface CommentHeadlineParams {
  data: FinanceBlock;
}

/**
 * Both the field and the counter use this limit. The counter shows `text.length`, which counts
 * UTF-16 units, so an emoji takes up at least two of them in most cases.
 */
const MAX_COMMENT_LENGTH = 500;

/** Saves the comment and updates the open paper, even if this screen was closed before the reply. */
async function save(comment: string, itemId: Id, blockId: Id, token: string | null) {
  const reply = await withMessage(api.saveFinanceComment, "添加评论失败")({ token, comment, itemId });
  // If the reply has no data, the typed text is used, even an empty one. The block's id lets an
  // open paper ignore comments on another paper.
  if (reply.success) emitPaperChange("COMMENT", reply.data ?? { comment }, blockId);
  return reply;
}

/** Edits the adviser's comment on the headline. Customers see it below the headline. */
export class CommentHeadline extends Screen<CommentHeadlineParams, { text: string }> {
  /**
   * Undefined if the block has no items. Then the page stays empty and nothing can be saved.
   * Fields are initialized right after `super()` returns, so the constructor can already read this
   * one.
   */
  readonly #item = this.props.data.items?.[0];
  readonly #field = createRef<TextField>();

  constructor(props: CommentHeadline["props"]) {
    super(props);
    // Spreading the old state keeps what the base class may have put there.
    this.state = { ...this.state, text: this.#item?.comments?.[0]?.comment ?? "" };
  }

  readonly #save = this.submitOnce(async () => {
    if (!this.#item) return false;
    this.#field.current?.blur();
    const { success } = await this.callServer(save, this.state.text, this.#item.id, this.props.data.id, this.token);
    if (success) this.back();
    return success;
  });

  override renderHeader() {
    return this.headerWith({ rightTitle: "保存", rightState: this.#item !== undefined, onPressRight: this.#save });
  }

  override renderBody() {
    if (!this.#item) return null;
    const { title, content } = this.#item;
    const { text } = this.state;
    return (
      <article className={styles.page}>
        <h2>{title}</h2>
        <p>{content}</p>
        <div className={styles.opinion}>
          <AdviserName user={this.signedIn.user} />
          <BaseTextInput
            ref={this.#field}
            multiline
            aria-label="评论"
            className={styles.text}
            placeholder="发表一下您的看法吧，分享后您的客户都能看到哦，若 不填写则分享后不展示"
            maxLength={MAX_COMMENT_LENGTH}
            value={text}
            onChangeText={(typed) => this.setState({ text: typed })}
          />
          <div className={styles.count}>
            {text.length}/{MAX_COMMENT_LENGTH}
          </div>
        </div>
      </article>
    );
  }
}
