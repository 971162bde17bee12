import { randomUUID } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";

const YEAR_SECONDS = 365 * 24 * 3600;

/**
 * Returns the key by which a visitor's browser is recognised. The browser keeps it until a year after the last visit. It is
 * random and hidden from scripts, so that nobody can visit pages as somebody else.
 */
export function browserKey({ headers }: IncomingMessage, response: ServerResponse): string {
  const [, key = randomUUID()] = /(?:^|; )browser=([\da-f-]{36})(?:;|$)/.exec(headers.cookie ?? "") ?? [];
  response.setHeader("Set-Cookie", `browser=${key}; Path=/share/; Max-Age=${YEAR_SECONDS}; HttpOnly; SameSite=Lax`);
  return key;
}
