import { asRecord, asString } from "@/common/outsideValues";
import type { Id } from "@/net/records/Id";

/** A message from the app to a page, sent as JSON. */
export interface AppToPageMessage {
  event: string;
  data?: unknown;
  /** The width of the phone's screen, for the layout of the page. */
  width?: number;
}

/** The reply to a page that has requested a customer. Sent without an event. */
export interface ChosenCustomer {
  id: Id;
  name: string;
  gender: "男" | "女";
  phone?: string;
}

/** A message to a page. Records are sent as JSON. Strings are sent unchanged, because some sites expect a plain word. */
export type ToPage = AppToPageMessage | ChosenCustomer | string;

/** A message from a page to the app, sent as JSON. Only the type has been checked. */
export interface PageToAppMessage {
  type: string;
  /** Some sites send the type in this field instead. It is then copied to `type`. */
  name?: unknown;
  data?: unknown;
}

/** Parses a message from a page. Returns undefined if it isn't valid. */
export function readPageMessage(text: unknown): PageToAppMessage | undefined {
  if (typeof text !== "string") return undefined;
  try {
    const message = asRecord(JSON.parse(text)) ?? {};
    const type = asString(message.type) ?? asString(message.name);
    return type === undefined ? undefined : { ...message, type };
  } catch {
    return undefined;
  }
}
