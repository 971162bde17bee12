import { vi } from "vitest";

export interface SentRequest {
  address: string;
  method: string;
  headers: Record<string, string>;
  /** The body as it was sent: form data or text. */
  body: unknown;
}

/** Replaces the network in a test, and gives every request the same reply. Returns a list to which each sent request is added. */
export function fakeFetch(reply: unknown = { code: 0 }, init?: ResponseInit): SentRequest[] {
  const sent: SentRequest[] = [];
  vi.stubGlobal("fetch", async (address: string, { method = "GET", headers = {}, body }: RequestInit = {}) => {
    sent.push({ address, method, headers: headers as Record<string, string>, body });
    return new Response(typeof reply === "string" ? reply : JSON.stringify(reply), init);
  });
  vi.stubGlobal("XMLHttpRequest", FakeUpload);
  return sent;
}

/** Replaces `XMLHttpRequest`, which sends the uploads, and sends them with `fetch`. */
export class FakeUpload extends EventTarget {
  readonly upload = new EventTarget();
  status = 0;
  responseText = "";
  #address = "";
  readonly #headers: Record<string, string> = {};
  #method = "";

  open(method: string, address: string): void {
    this.#method = method;
    this.#address = address;
  }

  setRequestHeader(name: string, value: string): void {
    this.#headers[name] = value;
  }

  abort(): void {
    this.dispatchEvent(new Event("loadend"));
  }

  async send(body: FormData): Promise<void> {
    try {
      const response = await fetch(this.#address, { method: this.#method, headers: this.#headers, body });
      this.responseText = await response.text();
      this.status = response.status;
    } catch {
      // The status 0 means that there is no reply.
    }
    this.dispatchEvent(new Event("loadend"));
  }
}
