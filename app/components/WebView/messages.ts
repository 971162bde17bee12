import { textOf } from "@/common/textOf";

/** What the app posts into a page, as JSON text. */
export interface AppToPageMessage {
  event: string;
  data?: unknown;
  /** Of the app, for a page that lays itself out by it. */
  width?: number;
}

/** What a page posts to the app, as JSON text. Nothing in it is sure but the type. */
export interface PageToAppMessage {
  type: string;
  data?: unknown;
}

/** Nothing for what isn't such a text. The insurance site names the type `name`. */
export function readPageMessage(text: unknown): PageToAppMessage | undefined {
  if (typeof text !== "string") return undefined;
  try {
    const message = recordOf(JSON.parse(text));
    const type = textOf(message.type) ?? textOf(message.name);
    return type === undefined ? undefined : { ...message, type };
  } catch {
    return undefined;
  }
}

/** The fields of a value from outside; one that has none gives an empty record. */
export function recordOf(value: unknown): Record<string, unknown> {
  return typeof value === "object" && value !== null ? (value as Record<string, unknown>) : {};
}
