import { randomUUID } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";

const YEAR_SECONDS = 365 * 24 * 3600;

/**
 * Returns the key by which a visitor's browser is recognised, and stores one in new browsers. It is random and hidden from
 * scripts, so that nobody can visit pages as somebody else.
 */
export function browserKey({ headers }: IncomingMessage, response: ServerResponse): string {
  const [, stored] = /(?:^|; )browser=([\da-f-]{36})(?:;|$)/.exec(headers.cookie ?? "") ?? [];
  if (stored) return stored;
  const key = randomUUID();
  response.setHeader("Set-Cookie", `browser=${key}; Path=/share/; Max-Age=${YEAR_SECONDS}; HttpOnly; SameSite=Lax`);
  return key;
}
