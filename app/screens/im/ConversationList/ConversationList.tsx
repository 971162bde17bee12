import { api, GlobalNotification, image, imInfoStorage, screenName } from "@/common";
import { LatestRequest } from "@/common/LatestRequest";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import { countUnread } from "@/native/chat/countUnread";
import { ImModule } from "@/native/chat/ImModule";
import { signInToImWith } from "@/net/imAccount";
import type { ImConversation, ImPartner } from "@/net/records/ImConversation";
import type { ImExpert } from "@/net/records/ImExpert";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import type { ImInfo } from "@/storage/imInfoStorage";
import { reloadStoredUser } from "@/store/updateStoredUser";
import { FlatList, HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { coalesceCalls } from "./coalesceCalls";
import { ConversationRow } from "./ConversationRow";
import { ExpertLibrary } from "./ExpertLibrary";
import { loadConversations } from "./loadConversations";
import { WechatActionSheet } from "./WechatActionSheet";

export interface ConversationListParams {
  /** Adds a tab with the experts whom advisers can ask. */
  showZorvaneExpert?: boolean;
}

interface State {
  /** Missing until the conversations have loaded. */
  rows?: ImConversation[];
  unreadNum: number;
}

const TIMEOUT_MS = 10_000;

const counted = (name: string, unreadNum: number) => (unreadNum > 0 ? `${name}(${unreadNum})` : name);

/** The adviser's conversations, each with its last message. */
export class ConversationList extends Screen<ConversationListParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showIMOfflineAlert: true };

  /** The groups that the adviser has left, until the chat service no longer lists them. */
  #leftGroups: string[] = [];
  readonly #latestSignIn = new LatestRequest();
  #cancelTimeout = (): void => {};

  constructor(props: ConversationList["props"]) {
    super(props);
    this.state = { ...this.state, unreadNum: 0 };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(GlobalNotification.addImQuitGroupListeners((groupId) => this.#removeGroup(groupId)));
    this.onUnmount(ImModule.on("ConversationRefresh", () => void this.#refresh()));
    void this.#open();
    void this.#reloadUser();
  }

  /** Shows the conversations that are stored on the phone. A new phone has none until the platform's first reply. */
  async #open(isRetry = false): Promise<void> {
    const offerRetry = () => {
      this.hideLoading();
      this.showErrorPage(undefined, () => void this.#open(true));
    };
    this.#cancelTimeout();
    this.showLoading();
    this.#cancelTimeout = this.later(TIMEOUT_MS, () => this.state.rows || offerRetry());
    const isSignedIn = await this.#latestSignIn.run(async () => {
      // After a failure, the chat service waits for a while before its next request. Signing in again sends one at once.
      if (isRetry || !(await ImModule.getLoginUser())) await this.#signIn();
      return Boolean(await ImModule.getLoginUser());
    });
    if (isSignedIn) await this.#refresh();
    // `isSignedIn` is undefined if the adviser has pressed 点击重试 meanwhile.
    else if (isSignedIn === false) offerRetry();
  }

  async #signIn(): Promise<void> {
    const account = (await imInfoStorage.getImInfo()) ?? (await this.#loadAccount());
    try {
      if (account) await signInToImWith(account);
    } catch (error) {
      const { message = String(error), code } = error as { message?: string; code?: unknown };
      this.showErrorToast(`登录im失败：${message}, code:${String(code)}`);
    }
  }

  /** Loads the adviser's chat account. Only needed if this failed when the app started. */
  async #loadAccount(): Promise<ImInfo | undefined> {
    const { data } = await api.getImUserInfo({ userId: this.signedIn.user.id });
    // An adviser who has signed out meanwhile must not be signed in again.
    if (this.lifetime.isOver) return undefined;
    await imInfoStorage.saveImInfo(data);
    return data;
  }

  readonly #refresh = coalesceCalls(async () => {
    if (!(await ImModule.knowsConversations())) return;
    const [read, unreadNum] = await Promise.all([
      loadConversations((failure) => this.showErrorToast(failure)),
      // If counting fails, the number stays as it was.
      countUnread().catch(() => this.state.unreadNum),
    ]);
    this.#leftGroups = this.#leftGroups.filter((id) => read.some(({ conversationId }) => conversationId === id));
    const present = read.filter(({ conversationId }) => !this.#leftGroups.includes(conversationId));
    this.#show(present, unreadNum);
  });

  #show(read: ImConversation[], unreadNum = this.state.unreadNum): void {
    this.hideLoading();
    this.setState(({ rows = [] }) => ({ rows: mergeRows(rows, read), unreadNum, failure: undefined }));
  }

  #removeGroup(groupId: string): void {
    this.#leftGroups.push(groupId);
    this.setState(({ rows }) => ({ rows: rows?.filter(({ conversationId }) => conversationId !== groupId) }));
  }

  async #reloadUser(): Promise<void> {
    if (await reloadStoredUser()) await this.getUser();
  }

  readonly #openChat = (data: ImPartner): void => {
    if (data.sender) this.showModal(screenName.IM_CONVERSATION_DETAIL, { data });
    else this.showToast("用户已失效，无法再次发起聊天");
  };

  readonly #chatWithExpert = ({ expertName, identifier }: ImExpert): void =>
    this.#openChat({ title: expertName, convType: ImModule.TIM_C2C, sender: identifier });

  #showSettings(): void {
    const close = () => this.selector?.hide();
    const setWechat = () => {
      close();
      this.showModal(screenName.IM_SET_WECHAT, {});
    };
    this.selector?.showOnBottom({ component: <WechatActionSheet onSetWechat={setWechat} onCancel={close} />, cancelable: true });
  }

  override renderHeader() {
    const title = this.props.showZorvaneExpert ? "会话消息" : counted("会话消息", this.state.unreadNum);
    return this.headerWith({
      title,
      rightIcon: image.studio.im.listMore,
      rightLabel: "设置",
      onPressRight: () => this.#showSettings(),
    });
  }

  #renderRows() {
    return (
      <FlatList
        mock
        data={this.state.rows}
        // With this key, each conversation keeps its element when the rows move. A tap at that moment can't press the wrong one.
        renderItem={({ item, last }) => (
          <ConversationRow key={item.conversationId} conversation={item} isLast={last} onPress={() => this.#openChat(item)} />
        )}
        renderEmpty={<EmptyView source={image.studio.im.listEmpty} title="暂无消息" />}
      />
    );
  }

  override renderBody() {
    if (!this.props.showZorvaneExpert) return this.#renderRows();
    return (
      <TabPages renderTabBar={HeaderTabs}>
        <TabPage tabLabel={counted("消息", this.state.unreadNum)}>{this.#renderRows()}</TabPage>
        <TabPage tabLabel="专家库">
          <ExpertLibrary user={this.signedIn.user} onPress={this.#chatWithExpert} />
        </TabPage>
      </TabPages>
    );
  }
}

/** Merges the newly loaded rows into the old ones, newest first. Conversations without a message are last. */
function mergeRows(old: readonly ImConversation[], loaded: readonly ImConversation[]): ImConversation[] {
  const byId = new Map([...old, ...loaded].map((row) => [row.conversationId, row]));
  return [...byId.values()].toSorted((a, b) => (b.time ?? 0) - (a.time ?? 0));
}
