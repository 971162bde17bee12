export interface PreparedAnswer {
  name: string;
  times?: number;
  /** In milliseconds. */
  delay?: number;
  status?: number;
  /** A string is sent as it is, anything else as JSON. */
  body?: unknown;
}

/** Replies that people or tests have prepared for certain calls, to see how the app handles them. */
export class PreparedAnswers {
  #prepared: (PreparedAnswer & { times: number })[] = [];

  add(answer: PreparedAnswer): void {
    this.#prepared.push({ ...answer, name: withoutFirstSlash(answer.name), times: answer.times ?? 1 });
  }

  /** Returns the next answer for this call, and counts it as sent. */
  take(name: string): PreparedAnswer | undefined {
    const prepared = this.#prepared.find((answer) => answer.times > 0 && answer.name === withoutFirstSlash(name));
    if (prepared) prepared.times -= 1;
    return prepared;
  }
}

/** A call's name may begin with a slash or not. */
function withoutFirstSlash(name: string): string {
  return name.replace(/^\/+/, "");
}
