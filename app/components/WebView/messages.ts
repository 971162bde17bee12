import { asString } from "@/common/asString";
import { isRecord } from "@/common/isRecord";
import type { Id } from "@/net/records/Id";

/** What the app posts into a page, as JSON text. */
export interface AppToPageMessage {
  event: string;
  data?: unknown;
  /** Of the app, for a page that lays itself out by it. */
  width?: number;
}

/** What a page gets that has asked for a customer: the record alone, without an event. */
export interface ChosenCustomer {
  id: Id;
  name: string;
  gender: "男" | "女";
  phone?: string;
}

/** Records go out as JSON text. A word that a site awaits goes as it stands. */
export type ToPage = AppToPageMessage | ChosenCustomer | string;

/** What a page posts to the app, as JSON text. Nothing in it is sure but the type. */
export interface PageToAppMessage {
  type: string;
  /** Some sites call the type so; it then stands under both. */
  name?: unknown;
  data?: unknown;
}

/** Nothing for what isn't such a text. */
export function readPageMessage(text: unknown): PageToAppMessage | undefined {
  if (typeof text !== "string") return undefined;
  try {
    const message = recordOf(JSON.parse(text));
    const type = asString(message.type) ?? asString(message.name);
    return type === undefined ? undefined : { ...message, type };
  } catch {
    return undefined;
  }
}

/** The fields of a value from outside; one that has none gives an empty record. */
export const recordOf = (value: unknown): Record<string, unknown> => (isRecord(value) ? value : {});
