import { parseImReply } from "../parts/parseImReply";

/** Sends requests to `ImModule`. A failed one returns undefined, and `onFailure` receives its number and the reason. */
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

  /** For requests that return JSON. */
  async callForData<Data>(number: number, request: () => Promise<unknown>): Promise<Data | undefined> {
    return parseImReply(await this.call(number, request));
  }
}
