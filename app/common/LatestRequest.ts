/**
 * Of several questions only the newest counts, whatever the order of the replies. It also remembers that
 * question, so that further pages belong to the first one.
 */
export class LatestRequest<Params> {
  #question: { asked: Params } | undefined;

  /** Supersedes what was asked before. Answers nothing once it has been superseded itself. */
  run<Answer>(asked: Params, send: (question: Params) => Promise<Answer>): Promise<Answer | undefined> {
    this.#question = { asked };
    return this.repeat(send);
  }

  /** Asks the newest question again, for its next page. */
  async repeat<Answer>(send: (question: Params) => Promise<Answer>): Promise<Answer | undefined> {
    const question = this.#question;
    if (!question) return undefined;
    const answer = await send(question.asked);
    return question === this.#question ? answer : undefined;
  }

  /** Drops the replies that are still to come. */
  cancel(): void {
    this.#question = undefined;
  }
}
