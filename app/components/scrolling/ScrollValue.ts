/** Changes with every frame of a scroll. Who follows it moves things directly, without a drawing by React. */
export class ScrollValue {
  #value: number;
  readonly #followers = new Set<(value: number) => void>();

  constructor(value = 0) {
    this.#value = value;
  }

  get value(): number {
    return this.#value;
  }

  set(value: number): void {
    this.#value = value;
    for (const follower of this.#followers) follower(value);
  }

  /** Answers how to stop. */
  subscribe(follower: (value: number) => void): () => void {
    this.#followers.add(follower);
    return () => void this.#followers.delete(follower);
  }
}
