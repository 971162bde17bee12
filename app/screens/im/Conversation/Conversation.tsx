import { api, global, screenName } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import type { ZVIMUIHandle, ZVIMUIProps } from "@/components/IM/ZVIMUI";
import { imagePicker, type PictureSource } from "@/native/imagePicker";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { ImPartner } from "@/net/records/ImConversation";
import { askPictureSource } from "@/screen/ActionSheet/pictureSheets";
import { IM, Screen } from "@/uiKit";
import { groupRenamed } from "../parts/groupRenamed";
import { ChatPanels, type OpenPanel } from "./ChatPanels";
import { avatarContent, customRowFor } from "./chatRowParts";
import type { ChatRow } from "./chatRows";
import { messagePresses } from "./messagePresses";
import { OpenChat } from "./OpenChat";
import { NOT_A_MEMBER } from "./Outgoing";
import { isGroup } from "./partnerFields";
import { showChanges } from "./showChanges";
import { WechatDialog } from "./WechatDialog";
import styles from "./Conversation.module.css";

export interface ConversationParams {
  data: ImPartner;
}

interface State {
  /** The newest page of the history. Without it there is no chat to show. */
  initialMessages?: readonly ChatMessage[];
  panel?: OpenPanel;
}

const MOST_PICTURES = 9;
const { chat: icons } = screenPictures;

/** The adviser talks with one person, or with a group. */
export class Conversation extends Screen<ConversationParams, State> {
  readonly #partner = this.props.data;
  readonly #isGroup = isGroup(this.#partner);
  readonly #chat = new OpenChat(this.#partner, this.state.user!, (rows) => this.#show(rows));
  #window: ZVIMUIHandle | null = null;
  /** What the window shows. */
  #shown: readonly ChatRow[] = [];

  constructor(props: Conversation["props"]) {
    super(props);
    this.inital({ scrollEnabled: false, showIMOfflineAlert: true, title: props.data.title || undefined });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.until(this.#chat.listen());
    if (this.#isGroup) this.until(groupRenamed.on(this.#partner.sender, (title) => this.setState({ title })));
    void this.#loadFirstPage();
  }

  /** Whoever leaves a chat is done with what led there, too. */
  override onNavigatorEvent(event: NavigatorEvent): void {
    if (event.id === "backPress") this.backToRoot();
    else super.onNavigatorEvent(event);
  }

  // The messages.

  async #loadFirstPage(): Promise<void> {
    this.showLoading();
    await this.#loadPage((msg) => this.showFailure(msg, () => void this.#loadFirstPage()));
    this.hideLoading();
  }

  async #loadHistoryMessage(): Promise<void> {
    // A chat that began empty has no older messages.
    if (this.state.initialMessages?.length) await this.#loadPage((msg) => this.showToast(msg || global.NTB_SERVER_ERROR));
  }

  async #loadPage(onFailure: (msg?: string) => void): Promise<void> {
    const { success, code, msg } = await this.#chat.loadPage();
    if (code === NOT_A_MEMBER) {
      this.showToast(msg);
      this.back();
    } else if (!success) onFailure(msg);
  }

  #show(rows: readonly ChatRow[]): void {
    if (!this.state.initialMessages) this.setState({ initialMessages: rows });
    else if (this.#window) showChanges(this.#window, this.#shown, rows);
    else return;
    this.#shown = rows;
  }

  /** Something may have come while the window was built. */
  readonly #takeWindow = (window: ZVIMUIHandle | null): void => {
    this.#window = window;
    if (window && this.#chat.rows !== this.#shown) this.#show(this.#chat.rows!);
  };

  // What can be done beside writing.

  readonly #sendPictures = async (from: PictureSource): Promise<void> => {
    const files = await imagePicker.chooseSeveral(from);
    if (files.length === 0) return;
    this.showLoading();
    const { pictures, notice } = await imagePicker.takeWhole(files, MOST_PICTURES);
    this.hideLoading();
    if (notice) this.showToast(notice);
    for (const picture of pictures) this.#chat.outgoing.sendPicture(picture);
  };

  readonly #onSendWechatClick = this.oneAtATime(async () => {
    this.showLoading();
    const { data } = await api.getWechat({ userId: this.state.user!.id });
    this.hideLoading();
    if (data?.wechat) this.#chat.outgoing.sendText(data.wechat);
    else this.selector?.showOnCenter({ component: <WechatDialog onAnswer={this.#setWechat} />, cancelable: true });
  });

  readonly #setWechat = (isWanted: boolean): void => this.selector?.hide(() => void (isWanted && this.pushModal(screenName.IM_SET_WECHAT)));

  #onInviteClick(): void {
    const sender = this.#partner.sender!;
    this.showModal(
      screenName.IM_CONVERSATION_SELECT_EXPERT,
      this.#isGroup ? { type: 1, groupId: sender } : { type: 0, toIdentifier: sender },
    );
  }

  #furtherActions() {
    const invite = { name: this.#isGroup ? "邀请专家" : "邀请群聊", icon: icons.invite, onPress: () => this.#onInviteClick() };
    const { user } = this.state;
    return [
      { name: "发送图片", icon: icons.picture, onPress: () => this.showActionSheet(askPictureSource(this.#sendPictures)) },
      { name: "发送微信号", icon: icons.wechat, onPress: this.#onSendWechatClick },
      ...(user && !user.independent ? [invite] : []),
      { name: "举报", icon: icons.report, onPress: () => this.showModal(screenName.IM_REPORT) },
    ];
  }

  /** Closes the one that is open, too, and the keyboard. */
  #open(panel?: OpenPanel): void {
    this.#window?.inputView.blur();
    this.setState((before) => ({ panel: panel === before.panel ? undefined : panel }));
  }

  readonly #onEmojiSelected = (value: string): void => {
    const field = this.#window?.inputView;
    if (value === "/{del") field?.onDeleteClick();
    else field?.pushEmotions(value);
  };

  /** The same at every drawing, so that the rows needn't be drawn anew. */
  readonly #settings: ZVIMUIProps = {
    ref: this.#takeWindow,
    user: this.state.user,
    showUserName: this.#isGroup,
    renderRow: customRowFor(this.state.user),
    avatarContent,
    textInputProps: { placeholder: "" },
    onPullToRefresh: () => this.#loadHistoryMessage(),
    onSendText: (text) => this.#chat.outgoing.sendText(text),
    onAddClick: () => this.#open("more"),
    onEmotionsClick: () => this.#open("emotions"),
    onListContainerClick: () => this.#open(),
    ...messagePresses(this),
  };

  override renderHeader() {
    const openSettings = () => this.showModal(screenName.IM_CONVERSATION_GROUP_SETTING, { groupId: this.#partner.sender! });
    const settings = this.#isGroup && { rightIcon: icons.more, rightLabel: "聊天设置", onPressRight: openSettings };
    return this.headerWith({ onPressLeft: () => this.backToRoot(), ...settings });
  }

  override renderBody() {
    const { initialMessages, panel } = this.state;
    const settings = this.#settings;
    if (!initialMessages) return null;
    return (
      <div className={styles.chat}>
        <IM.ZVIMUI {...settings} initialMessages={initialMessages} />
        <ChatPanels open={panel} items={this.#furtherActions()} onEmojiSelected={this.#onEmojiSelected} />
      </div>
    );
  }
}
