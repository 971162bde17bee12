import { env } from "@/common/env";
import { imgMsgText } from "@/common/objectUtils/chatTexts";
import type { User } from "@/common/User";
import { createSignal, type Unsubscribe } from "@/native/createSignal";
import { newUUID } from "@/native/newUUID";
import { revokePictures, type PickedPicture } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import { isReplyLost } from "@/net/normalizeReply";
import type { ImPartner } from "@/net/records/ImConversation";
import { showToast } from "@/screen/services/showToast";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { userStorage } from "@/storage/userStorage";
import { NOT_A_MEMBER } from "../../parts/NOT_A_MEMBER";
import type { ChatRow } from "./chatRows";
import { customId } from "./customId";
import { partnerFields } from "./partnerFields";

interface MessageChange {
  message: ChatRow;
  isNew: boolean;
}

/**
 * Sends the adviser's messages in one conversation, and continues after its screen has closed. Pictures are uploaded in
 * parallel, but messages are sent one at a time, so that they arrive in order.
 */
export class OutgoingMessages {
  /** The messages that are still being sent or have failed, oldest first. */
  messages: ChatRow[] = [];
  /** The time of the newest message in the chat by the platform's clock, in epoch milliseconds. */
  newestTime = 0;
  user: User;
  readonly #partner: ImPartner;
  readonly #changed = createSignal<MessageChange>();
  #lastSending: Promise<void> = Promise.resolve();
  #lastPicture: Promise<void> = Promise.resolve();
  #pictures: PickedPicture[] = [];

  constructor(partner: ImPartner, user: User) {
    this.#partner = partner;
    this.user = user;
  }

  /** Calls the listener with each new message, and again whenever it changes. */
  subscribe(listener: (change: MessageChange) => void): Unsubscribe {
    const unsubscribe = this.#changed.subscribe(listener);
    return () => {
      unsubscribe();
      this.#releasePictures();
    };
  }

  sendText(text: string): void {
    const { id } = this.#add({ msgText: text });
    void this.#sendInTurn(id, text);
  }

  /** Sends a picture after those that were chosen before it. Texts don't wait for pictures. */
  sendPicture(picture: PickedPicture): void {
    this.#pictures.push(picture);
    const { id } = this.#add({ msgText: imgMsgText(picture.uri), imageUploadStatus: "uploading" });
    const upload = this.#upload(id, picture);
    this.#lastPicture = this.#lastPicture.then(async () => {
      const address = await upload;
      if (address) await this.#sendInTurn(id, imgMsgText(address));
    });
  }

  /** Removes a message that the platform has received. */
  remove(id: string): void {
    this.messages = this.messages.filter((message) => message.id !== id);
    this.#releasePictures();
  }

  #add(content: Pick<ChatRow, "msgText" | "imageUploadStatus">): ChatRow {
    const { id: fromUserId, name: fromNick, pictureUrl: fromImage } = this.user;
    const writer = { fromUserId, fromNick, fromImage: fromImage ?? undefined };
    const times = { createTime: Date.now(), writtenAfter: this.newestTime };
    const message: ChatRow = { id: customId(), systemNotify: "normal", ...content, ...writer, ...times };
    this.messages = [...this.messages, message];
    this.#changed.emit({ message, isNew: true });
    return message;
  }

  #change(id: string, changes: Partial<ChatRow>): void {
    const message = this.messages.find((one) => one.id === id);
    if (!message) return;
    const changed = { ...message, ...changes };
    this.messages = this.messages.map((one) => (one === message ? changed : one));
    this.#changed.emit({ message: changed, isNew: false });
    if (changed.random !== undefined) this.remove(id);
  }

  /** Returns the address of the uploaded picture, or undefined if the upload has failed. */
  async #upload(id: string, { uri }: PickedPicture): Promise<string | undefined> {
    const { bucketname, cdn } = env.aliyun;
    const ossFile = `im/${newUUID()}.png`;
    const isStored = await api.upload({ bucketName: bucketname, sourceFile: uri, ossFile, type: "image" });
    this.#change(id, { imageUploadStatus: isStored ? "success" : "failed" });
    return isStored ? `${cdn}/${ossFile}` : undefined;
  }

  #sendInTurn(id: string, text: string): Promise<void> {
    this.#lastSending = this.#lastSending.then(() => this.#send(id, text));
    return this.#lastSending;
  }

  async #send(id: string, msgText: string): Promise<void> {
    const fromIdentifier = await accountOf(this.user);
    if (!fromIdentifier) {
      this.#change(id, { status: "send_failed" });
      return;
    }
    this.#change(id, { unconfirmedText: msgText });
    const reply = await api.sendMessage({ fromIdentifier, msgText, ...partnerFields(this.#partner) });
    const { success, code, msg, data } = reply;
    if (success) this.#change(id, { random: data?.random ?? id, unconfirmedText: undefined });
    else this.#change(id, { status: "send_failed", ...(!isReplyLost(reply) && { unconfirmedText: undefined }) });
    if (code === NOT_A_MEMBER && isSignedIn(this.user)) showToast(msg);
  }

  /** Releases the phone's copies of pictures that have been sent, unless an open screen still shows them. */
  #releasePictures(): void {
    if (this.#changed.size > 0) return;
    const isNeeded = ({ uri }: PickedPicture) => this.messages.some(({ msgText }) => msgText === imgMsgText(uri));
    revokePictures(this.#pictures.filter((picture) => !isNeeded(picture)));
    this.#pictures = this.#pictures.filter(isNeeded);
  }
}

const isSignedIn = ({ id }: User): boolean => userStorage.context?.id === id;

/** Returns the adviser's chat account. Returns undefined if another adviser has signed in meanwhile, who must not send these messages. */
async function accountOf(user: User): Promise<string | undefined> {
  if (!isSignedIn(user)) return undefined;
  const account = (await imInfoStorage.getImInfo()) ?? (await api.getImUserInfo({ userId: user.id })).data;
  return account?.identifier;
}

const conversations = new Map<string, OutgoingMessages>();

/** Returns the object that sends the messages of a conversation. It is the same whenever the conversation is opened again. */
export function getOutgoingMessages(partner: ImPartner, user: User): OutgoingMessages {
  const key = JSON.stringify([user.id, partner.convType, partner.sender]);
  const outgoing = conversations.get(key) ?? new OutgoingMessages(partner, user);
  // The adviser's name or picture may have changed since the last time.
  outgoing.user = user;
  conversations.set(key, outgoing);
  return outgoing;
}
