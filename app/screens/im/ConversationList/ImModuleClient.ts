import { parseImReply } from "../parts/parseImReply";

/** Asks the phone's chat service. A question that fails has no answer, and `tell` hears its number and the reason. */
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

  /** For answers that come as JSON text. */
  async callForData<Data>(number: number, question: () => Promise<unknown>): Promise<Data | undefined> {
    return parseImReply(await this.call(number, question));
  }
}
