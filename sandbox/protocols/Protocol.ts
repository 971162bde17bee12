import type { Message } from "../http/Message";
import type { AnyCall } from "../platform/routes";
import type { Session, Sessions } from "../platform/Sessions";

/** What a question says once its envelope is opened and its signature checked. */
export interface ParsedRequest {
  /** Who asks, unless nobody is signed in. */
  session?: Session;
  sent: Record<string, unknown>;
  /** Counted from 1. */
  page?: { number: number; size: number };
  files?: File[];
}

/** What a protocol needs to know to open an envelope. */
export interface Keeper {
  sessions: Sessions;
  /** The key that this adviser's form posts are signed with. */
  appKeyOf(session: Session): string;
  /** Every key that may sign a form post without a token. */
  appKeys(): string[];
}

/** Opens the message, or refuses it. */
export type Protocol = (message: Message, keeper: Keeper, call: AnyCall) => ParsedRequest | Promise<ParsedRequest>;
