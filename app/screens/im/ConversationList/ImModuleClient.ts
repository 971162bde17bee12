import { parseImReply } from "../parts/parseImReply";

/** Sends requests to `ImModule`. If one fails, returns undefined, and reports the reason to `onFailure` after the request's `number`. */
export class ImModuleClient {
  readonly #onFailure: (failure: string) => void;

  constructor(onFailure: (failure: string) => void) {
    this.#onFailure = onFailure;
  }

  async call<Answer>(number: number, request: () => Promise<Answer>): Promise<Answer | undefined> {
    try {
      return await request();
    } catch (error) {
      this.#onFailure(`${number}:${error instanceof Error ? error.message : String(error)}`);
      return undefined;
    }
  }

  /** Sends a request that returns JSON, and parses the reply. */
  async callForData<Data>(number: number, request: () => Promise<unknown>): Promise<Data | undefined> {
    return parseImReply(await this.call(number, request));
  }
}
