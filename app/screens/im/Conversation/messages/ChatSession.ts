import { asArray } from "@/common/asArray";
import type { User } from "@/common/User";
import { ImModule } from "@/native/chat/ImModule";
import type { ImNativeMessage } from "@/native/chat/ImNativeMessage";
import type { Unsubscribe } from "@/native/createSignal";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ChatMessage } from "@/net/records/ChatMessage";
import type { ImPartner } from "@/net/records/ImConversation";
import { isNotice } from "../../parts/isNotice";
import { type ChatRow, newestTime, withChanged, withHistory, withNewer } from "./chatRows";
import { isCustomId } from "./customId";
import { incomingRow, isShownIn } from "./incomingRow";
import { type OutgoingMessages, getOutgoingMessages } from "./OutgoingMessages";
import { partnerFields } from "./partnerFields";

const PAGE_SIZE = 20;

interface Host {
  onChange: (rows: readonly ChatRow[]) => void;
  /** False while another screen covers the chat. */
  isInFront: () => boolean;
}

/**
 * The rows of an open conversation: its history, received messages and sent ones.
 *
 * Messages are sent by `outgoing`, which reports them at once, and again whenever their state changes. The functions in
 * `chatRows` add each new message to the rows. The screen receives the new rows through `onChange`, and passes the
 * differences to its chat view with `showChanges`.
 */
export class ChatSession {
  readonly outgoing: OutgoingMessages;
  /** Missing until the newest page of the history has loaded. */
  rows: readonly ChatRow[] | undefined;
  readonly #partner: ImPartner;
  readonly #user: User;
  readonly #host: Host;
  #hasUnread = false;
  /** The number of loaded pages of the history. */
  #pages = 0;
  #isClosed = false;
  /** Resolves when the first page of the history and all messages received so far have been added. */
  #lastReceived: Promise<void>;
  #resolveFirstPage = (): void => {};

  constructor(partner: ImPartner, user: User, host: Host) {
    this.#partner = partner;
    this.#user = user;
    this.#host = host;
    this.outgoing = getOutgoingMessages(partner, user);
    this.#lastReceived = new Promise((resolve) => (this.#resolveFirstPage = resolve));
  }

  listen(): Unsubscribe {
    const stops = [
      ImModule.on("Message", (json) => this.#receive(JSON.parse(json) as ImNativeMessage[])),
      this.outgoing.subscribe(({ message, isNew }) => this.#change((rows) => (isNew ? [...rows, message] : withChanged(rows, message)))),
    ];
    return () => {
      this.#isClosed = true;
      for (const stop of stops) stop();
    };
  }

  /** Loads a page of the history: first the newest, then the older ones. After a failure, the next call loads the same page. */
  async loadPage(): Promise<ApiResult<ChatMessage[]>> {
    const oldest = this.rows?.find(({ id }) => !isCustomId(id));
    const page = { fromUserId: this.#user.id, start: this.#pages + 1, limit: PAGE_SIZE, id: oldest?.id };
    const reply = await api.getConversationDetail({ ...partnerFields(this.#partner), ...page });
    if (reply.success && !this.#isClosed) this.#addPage(asArray(reply.data));
    return reply;
  }

  #addPage(messages: readonly ChatMessage[]): void {
    this.#pages += 1;
    const page = messages.map((message) => (isNotice(message.random) ? { ...message, systemNotify: "system" } : message));
    const isNewest = !this.rows;
    this.#show(withHistory(this.rows ?? [], page, this.outgoing.messages, page.length < PAGE_SIZE));
    if (isNewest && page.length > 0) this.#handleUnread();
    this.#resolveFirstPage();
  }

  #receive(messages: ImNativeMessage[]): void {
    const shown = messages.filter((message) => isShownIn(this.#partner, message));
    if (shown.length === 0) return;
    this.#lastReceived = this.#lastReceived.then(async () => {
      const received = await Promise.all(shown.map((message) => incomingRow(message, this.#user)));
      if (this.#isClosed) return;
      this.#change((rows) => withNewer(rows, received));
      this.#handleUnread();
    });
  }

  #change(change: (rows: readonly ChatRow[]) => readonly ChatRow[]): void {
    if (this.rows) this.#show(change(this.rows));
  }

  #show(rows: readonly ChatRow[]): void {
    this.rows = rows;
    this.outgoing.newestTime = newestTime(rows);
    // A sent message is no longer outgoing once the platform's copy has arrived, even if the reply got lost.
    const arrived = new Set(rows.filter(({ random }) => random !== undefined).map(({ id }) => id));
    for (const { id } of this.outgoing.messages) if (arrived.has(id)) this.outgoing.remove(id);
    this.#host.onChange(rows);
  }

  #handleUnread(): void {
    this.#hasUnread = true;
    this.markRead();
  }

  /** Marks new messages as read, unless another screen covers them. Call it again when the chat comes back into view. */
  markRead(): void {
    if (!this.#hasUnread || !this.#host.isInFront()) return;
    this.#hasUnread = false;
    const { convType: type, sender } = this.#partner;
    // Failures are ignored, because the next call corrects the number of unread messages.
    ImModule.setReadMessage({ type, conversationId: String(sender) }).catch(() => {});
  }
}
