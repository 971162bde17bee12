/*
 * Loads the categories and shows a tab of recommended posts followed by one tab per category. A
 * press on a post's button reaches the screen through `actions`, then `forward`, and `sharePost`
 * does the sharing. If that succeeds, the forward is recorded on the platform and the post is
 * marked. For several saved pictures, `sharePost` calls back to `showWechatDialog`, which opens
 * the dialog. `forward` and `renderPosts` are the points where a subclass changes the behaviour.
 */
import type { ReactNode } from "react";
import { markAsForwarded } from "@/cards/feed/forwards";
import { openWx } from "@/cards/feed/sharing/openWx";
import { api, screenName, asString } from "@/common";
import type { ContentCategory } from "@/net/records/FeedItem";
import type { MomentsPost } from "@/net/records/MomentsPost";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { CategoryTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { PostList, type PostActions } from "./PostList";
import { sharePost } from "./sharePost";
import { WechatDialog } from "./WechatDialog";

interface State {
  showWechat: boolean;
  /** True if the last forwarded post has a text, which is then on the clipboard. */
  hasText: boolean;
}

/** Ready-made posts, which advisers forward to their moments with one tap. */
export class MomentsHelper extends Screen<{}, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #categories = this.requiredQuery(() => api.listMomentsCategory());

  constructor(props: MomentsHelper["props"]) {
    super(props);
    // Spreads the existing state first, because a plain assignment would drop what the base class
    // has put there.
    this.state = { ...this.state, showWechat: false, hasText: false };
  }

  /** Ignores further presses until the post has been shared, or sharing has failed. */
  readonly #sharePost = this.oneAtATime(async (post: MomentsPost) => {
    if (!(await sharePost(post, this))) return;
    // Not awaited, so a slow answer from the platform doesn't block the next press.
    void this.#record(post);
  });

  async #record({ id }: MomentsPost): Promise<void> {
    const { success } = await api.momentForward({ type: "SHARE", "respondent.realm": "CONTENT", "respondent.entityId": id });
    // The mark appears only once the platform has confirmed the record, although the post has been
    // shared by then.
    if (success) markAsForwarded(id, { userName: this.signedIn.user.name });
  }

  protected forward(post: MomentsPost): void {
    void this.#sharePost(post);
  }

  showWechatDialog(hasText: boolean): void {
    this.setState({ showWechat: true, hasText });
  }

  /**
   * Created once per screen, so the memoized lists receive the same object at each render.
   * `forward` is looked up on `this` at the press, so an override in a subclass takes effect.
   */
  protected readonly actions: PostActions = {
    forward: (post) => this.forward(post),
    openArticle: ({ uri }) => this.pushModal(screenName.LEADS_HELPER_WX_LINK, { uri }),
    openPictures: (images, index) => this.showModal(screenName.GALLERY, { images, index }),
  };

  override renderModal() {
    const { showWechat, hasText } = this.state;
    // Leaves `hasText` as it is, so that the line about the copied text doesn't vanish while the
    // dialog fades out.
    const close = () => this.setState({ showWechat: false });
    return <WechatDialog isOpen={showWechat} hasText={hasText} onClose={close} onOpenWechat={() => openWx(this)} />;
  }

  override renderBody(): ReactNode {
    const { data: categories } = this.#categories;
    // Renders nothing of its own until the categories have arrived.
    return categories && this.renderPosts(categories);
  }

  protected renderPosts(categories: ContentCategory[]): ReactNode {
    return (
      <TabPages renderTabBar={CategoryTabs} ahead={1}>
        <TabPage key="recommended" tabLabel="推荐">
          <PostList call={api.listMomentsRecommendation} actions={this.actions} />
        </TabPage>
        {categories.map(({ id, name }) => (
          <TabPage key={id} tabLabel={asString(name)?.trim() || "-"}>
            <PostList call={api.listMomentsContent} categoryId={id} actions={this.actions} />
          </TabPage>
        ))}
      </TabPages>
    );
  }
}
