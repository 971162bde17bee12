import { dataIn } from "../parts/dataIn";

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

  /** For answers that come as JSON text. */
  async data<Data>(number: number, question: () => Promise<unknown>): Promise<Data | undefined> {
    return dataIn(await this.ask(number, question));
  }
}
