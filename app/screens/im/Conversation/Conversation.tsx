import { GlobalNotification, image, screenName } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { DELETE_KEY } from "@/components/IM/DELETE_KEY";
import type { ZVIMUIHandle, ZVIMUIProps } from "@/components/IM/ZVIMUI";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ApiResult } from "@/net/call";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { ImPartner } from "@/net/records/ImConversation";
import { IM, RoundPicture, Screen } from "@/uiKit";
import { groupRenamed } from "../parts/groupRenamed";
import { NOT_A_MEMBER } from "../parts/NOT_A_MEMBER";
import { ChatActions } from "./ChatActions";
import { ChatPanels, type OpenPanel } from "./ChatPanels";
import { messageHandlers } from "./messageHandlers";
import type { ChatRow } from "./messages/chatRows";
import { ChatSession } from "./messages/ChatSession";
import { isGroup } from "./messages/partnerFields";
import { onKeyboardOverlap } from "./onKeyboardOverlap";
import { showChanges } from "./showChanges";
import styles from "./Conversation.module.css";

export interface ConversationParams {
  data: ImPartner;
}

interface State {
  /** The newest page of the history. The chat isn't shown until it has loaded. */
  initialMessages?: readonly ChatMessage[];
  panel?: OpenPanel;
}

const AVATAR_SIZE = 42;

const avatarContent = ({ fromImage }: ChatMessage) => (
  <RoundPicture uri={fromImage} blank={image.studio.im.defaultAvator} size={AVATAR_SIZE} pixels={2 * AVATAR_SIZE} />
);

/** A chat with one person or with a group. */
export class Conversation extends Screen<ConversationParams, State> {
  readonly #partner = this.props.data;
  readonly #isGroup = isGroup(this.#partner);
  readonly #chat = new ChatSession(this.#partner, this.signedIn.user, {
    onChange: (rows) => this.#show(rows),
    isInFront: () => this.isInFront,
  });
  readonly #actions = new ChatActions(this, this.#partner, this.#chat.outgoing);
  #chatView: ZVIMUIHandle | null = null;
  /** The rows that the chat view shows. */
  #shown: readonly ChatRow[] = [];

  constructor(props: Conversation["props"]) {
    super(props);
    this.inital({ scrollEnabled: false, showIMOfflineAlert: true, title: props.data.title || undefined });
    // Loads the first page into `#chat`, which then stays current by itself. The data of the query aren't used, but without any, the
    // screen would show an error instead of the chat.
    this.requiredQuery(async () => (this.#chat.rows ? { success: true, data: [] } : this.#loadPage()));
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(this.#chat.listen());
    this.onUnmount(onKeyboardOverlap(() => this.setState({ panel: undefined })));
    if (this.#isGroup) this.#subscribeToGroup(this.#partner.sender!);
  }

  #subscribeToGroup(groupId: string): void {
    this.onUnmount(groupRenamed.on(groupId, (title) => this.setState({ title })));
    // Closes the chat when the platform confirms that the adviser has left the group. Until then, they may have returned to it.
    this.onUnmount(GlobalNotification.addImQuitGroupListeners((left) => void (left === groupId && this.back())));
  }

  /** The back key returns to the first screen, because the ones in between only led to this chat. */
  override onNavigatorEvent(event: NavigatorEvent): void {
    if (event.id === "didAppear") this.#chat.markRead();
    if (event.id === "backPress") this.backToRoot();
    else super.onNavigatorEvent(event);
  }

  // Messages.

  async #loadHistoryMessage(): Promise<void> {
    // A chat that began empty has no older messages.
    if (!this.state.initialMessages?.length) return;
    const { success, msg } = await this.#loadPage();
    if (!success) this.showErrorToast(msg);
  }

  /** Loads a page of messages. Closes the screen if the adviser isn't a member of the conversation. */
  async #loadPage(): Promise<ApiResult<ChatMessage[]>> {
    const reply = await this.#chat.loadPage();
    if (reply.code !== NOT_A_MEMBER) return reply;
    this.backWithToast(reply.msg);
    return { success: true, data: [] };
  }

  #show(rows: readonly ChatRow[]): void {
    if (!this.state.initialMessages) this.setState({ initialMessages: rows });
    else if (this.#chatView) showChanges(this.#chatView, this.#shown, rows);
    else return;
    this.#shown = rows;
  }

  /** Shows messages that arrived before the chat view was ready. */
  readonly #setChatView = (chatView: ZVIMUIHandle | null): void => {
    this.#chatView = chatView;
    if (chatView && this.#chat.rows !== this.#shown) this.#show(this.#chat.rows!);
  };

  // Panels.

  /** Opens a panel, or closes it if it is open already. Without `panel`, closes the open panel. Also closes the keyboard. */
  #open(panel?: OpenPanel): void {
    this.#chatView?.inputView.blur();
    this.setState((before) => ({ panel: panel === before.panel ? undefined : panel }));
  }

  readonly #onEmojiSelected = (value: string): void => {
    const field = this.#chatView?.inputView;
    if (value === DELETE_KEY) field?.onDeleteClick();
    else field?.pushEmotions(value);
  };

  /** Created once, so that the rows don't render again with the screen. */
  readonly #settings: ZVIMUIProps = {
    ref: this.#setChatView,
    user: this.signedIn.user,
    showUserName: this.#isGroup,
    avatarContent,
    textInputProps: { placeholder: "" },
    onPullToRefresh: () => this.#loadHistoryMessage(),
    onSendText: (text) => this.#chat.outgoing.sendText(text),
    onAddClick: () => this.#open("more"),
    onEmotionsClick: () => this.#open("emotions"),
    onListContainerClick: () => this.#open(),
    ...messageHandlers(this),
  };

  override renderHeader() {
    const openSettings = () => this.showModal(screenName.IM_CONVERSATION_GROUP_SETTING, { groupId: this.#partner.sender! });
    const settings = this.#isGroup && { rightIcon: screenPictures.chat.more, rightLabel: "聊天设置", onPressRight: openSettings };
    return this.headerWith({ onPressLeft: () => this.backToRoot(), ...settings });
  }

  override renderBody() {
    const { initialMessages, panel } = this.state;
    const settings = this.#settings;
    if (!initialMessages) return null;
    return (
      <div className={styles.chat}>
        <IM.ZVIMUI {...settings} initialMessages={initialMessages} />
        <ChatPanels open={panel} items={this.#actions.items} onEmojiSelected={this.#onEmojiSelected} />
      </div>
    );
  }
}
