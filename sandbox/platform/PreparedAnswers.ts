export interface PreparedAnswer {
  name: string;
  times?: number;
  /** In milliseconds. */
  delay?: number;
  status?: number;
  /** Text goes out as it is, anything else as JSON. */
  body?: unknown;
}

/** What somebody who tries something out wants certain calls to answer. */
export class PreparedAnswers {
  #prepared: (PreparedAnswer & { times: number })[] = [];

  add(answer: PreparedAnswer): void {
    this.#prepared.push({ ...answer, name: plain(answer.name), times: answer.times ?? 1 });
  }

  /** The one for this call, which counts it. */
  take(name: string): PreparedAnswer | undefined {
    const prepared = this.#prepared.find((answer) => answer.times > 0 && answer.name === plain(name));
    if (prepared) prepared.times -= 1;
    return prepared;
  }
}

/** A path is the same call with and without its first slash. */
function plain(name: string): string {
  return name.replace(/^\/+/, "");
}
