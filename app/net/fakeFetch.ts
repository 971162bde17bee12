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
  vi.stubGlobal("XMLHttpRequest", FakeUpload);
  return sent;
}

/** Files go out in this way. */
class FakeUpload extends EventTarget {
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
    const response = await fetch(this.#address, { method: this.#method, headers: this.#headers, body });
    this.status = response.status;
    this.responseText = await response.text();
    this.dispatchEvent(new Event("loadend"));
  }
}
