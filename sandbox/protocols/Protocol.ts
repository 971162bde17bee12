import type { Message } from "../http/Message";
import type { AnyCall } from "../platform/routes";
import type { Session, Sessions } from "../platform/Sessions";

/** The content of a request after its signature was checked. */
export interface ParsedRequest {
  /** Missing if nobody is signed in. */
  session?: Session;
  sent: Record<string, unknown>;
  /** Counted from 1. */
  page?: { number: number; size: number };
  files?: File[];
}

/** The sign-ins and keys with which a protocol checks a request. */
export interface Credentials {
  sessions: Sessions;
  /** Returns the key that signs this adviser's form posts. */
  appKeyOf(session: Session): string;
  /** Returns all keys that may sign a form post without a token. */
  appKeys(): string[];
}

/** Reads a request. Refuses it if it is malformed or wrongly signed. */
export type Protocol = (message: Message, credentials: Credentials, call: AnyCall) => ParsedRequest | Promise<ParsedRequest>;
