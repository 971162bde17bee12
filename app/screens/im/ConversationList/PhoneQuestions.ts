import { untrusted } from "@/common/untrusted";

/** Asks the phone's chat service. A question that fails has no answer, and `tell` hears its number and the reason. */
export class PhoneQuestions {
  readonly #tell: (failure: string) => void;

  constructor(tell: (failure: string) => void) {
    this.#tell = tell;
  }

  async ask<Answer>(number: number, question: () => Promise<Answer>): Promise<Answer | undefined> {
    try {
      return await question();
    } catch (error) {
      this.#tell(`${number}:${error instanceof Error ? error.message : String(error)}`);
      return undefined;
    }
  }

  /** For answers that come as JSON text, with a `code` that is 0 when there is `Data`. */
  async data<Data>(number: number, question: () => Promise<unknown>): Promise<Data | undefined> {
    const { code, Data } = untrusted.jsonRecord(await this.ask(number, question)) ?? {};
    return Number(code) === 0 && Data ? (Data as Data) : undefined;
  }
}
