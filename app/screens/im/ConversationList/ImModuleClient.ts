import { parseImReply } from "../parts/parseImReply";

/** Sends requests to `ImModule`. If one fails, it returns undefined, and `onFailure` receives its number and the reason. */
export class ImModuleClient {
  readonly #tell: (failure: string) => void;

  constructor(tell: (failure: string) => void) {
    this.#tell = tell;
  }

  async call<Answer>(number: number, question: () => Promise<Answer>): Promise<Answer | undefined> {
    try {
      return await question();
    } catch (error) {
      this.#tell(`${number}:${error instanceof Error ? error.message : String(error)}`);
      return undefined;
    }
  }

  /** For requests that return JSON. */
  async callForData<Data>(number: number, question: () => Promise<unknown>): Promise<Data | undefined> {
    return parseImReply(await this.call(number, question));
  }
}
