/*
 * Turns untyped data into an `ImUpdateReply`, checking at run time the fields it relies on,
 * because type casts check nothing. `readList` runs one reader for each entry and drops those for
 * which it returns undefined. A reader gives up an entry if a required field has the wrong type,
 * and puts a default in place of an optional one.
 */
import type { ImElement, ImNativeMessage } from "./ImNativeMessage";
import type { ImUpdateReply, ImConversationState, ImPerson } from "./ImUpdateReply";

type Fields<Of> = { [Name in keyof Of]?: unknown };

/**
 * Null needs its own test, because `typeof null` is "object" too and destructuring null would
 * throw.
 */
const fieldsOf = <Of>(value: unknown): Fields<Of> => (typeof value === "object" && value !== null ? value : {});

function readList<Entry>(value: unknown, read: (entry: unknown) => Entry | undefined): Entry[] {
  // A value that isn't an array counts as an empty list.
  return Array.isArray(value) ? value.map(read).filter((entry) => entry !== undefined) : [];
}

/** Reads the platform's reply and skips malformed entries. Returns undefined without a valid `last`. */
export function readUpdateReply(value: unknown): ImUpdateReply | undefined {
  const { last, messages, conversations, people } = fieldsOf<ImUpdateReply>(value);
  if (typeof last !== "number") return undefined;
  return {
    last,
    messages: readList(messages, readMessage),
    conversations: readConversations(conversations),
    people: readList(people, readPerson),
  };
}

export const readConversations = (value: unknown): ImConversationState[] => readList(value, readConversation);

function readConversation(value: unknown): ImConversationState | undefined {
  const { conversationId, conversationType, unreadNum, lastNumber, lastMessage, groupName } = fieldsOf<ImConversationState>(value);
  if (typeof conversationId !== "string" || typeof conversationType !== "number" || typeof unreadNum !== "number") return undefined;
  // A malformed last message doesn't cost the conversation its place: `lastMessage` is just
  // undefined then.
  return {
    conversationId,
    conversationType,
    unreadNum,
    lastNumber: typeof lastNumber === "number" ? lastNumber : 0,
    lastMessage: readMessage(lastMessage),
    groupName: typeof groupName === "string" ? groupName : undefined,
  };
}

function readPerson(value: unknown): ImPerson | undefined {
  const { identifier, nickname, faceURL } = fieldsOf<ImPerson>(value);
  if (typeof identifier !== "string") return undefined;
  return { identifier, nickname: typeof nickname === "string" ? nickname : "", faceURL: typeof faceURL === "string" ? faceURL : "" };
}

function readMessage(value: unknown): ImNativeMessage | undefined {
  const { conversationId, tMsgId, sender, msg } = fieldsOf<ImNativeMessage>(value);
  const isMessage = typeof conversationId === "string" && typeof tMsgId === "string" && typeof sender === "string" && Array.isArray(msg);
  // Only the fields tested above are checked. The spread keeps the others as they came.
  return isMessage ? { ...(value as ImNativeMessage), msg: readList(msg, readElement) } : undefined;
}

/** Copies the text to both `content` and `data`, because the platform sends only one of them. */
function readElement(value: unknown): ImElement | undefined {
  const { type, content, data } = fieldsOf<ImElement>(value);
  if (typeof type !== "string") return undefined;
  // Takes `content` if both are strings, even if it is empty. Without either, the element stays as
  // it is.
  const text = [content, data].find((one) => typeof one === "string");
  return { ...(value as ImElement), ...(typeof text === "string" && { content: text, data: text }) };
}
