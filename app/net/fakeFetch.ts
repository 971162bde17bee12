import { vi } from "vitest";

export interface SentRequest {
  address: string;
  method: string;
  headers: Record<string, string>;
  /** The form record or text as it left. */
  body: unknown;
}

/** Takes the network's place in a test: notes what leaves, and gives every request the same reply. */
export function fakeFetch(reply: unknown = { code: 0 }, init?: ResponseInit): SentRequest[] {
  const sent: SentRequest[] = [];
  vi.stubGlobal("fetch", async (address: string, { method = "GET", headers = {}, body }: RequestInit = {}) => {
    sent.push({ address, method, headers: headers as Record<string, string>, body });
    return new Response(typeof reply === "string" ? reply : JSON.stringify(reply), init);
  });
  return sent;
}
