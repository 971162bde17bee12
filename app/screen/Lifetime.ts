/** Ends the timers and subscriptions of a screen when it closes. */
export class Lifetime {
  /** True once the screen has closed. */
  isOver = false;
  readonly #stops = new Set<() => void>();
  #runningSaves = 0;

  /** True once the screen has closed and its running saves have ended. Until then, its replies and toasts still count. */
  get isOverAndIdle(): boolean {
    return this.isOver && this.#runningSaves === 0;
  }

  /** Runs a save, whose result the adviser still learns if the screen closes meanwhile. */
  async runSave<Result>(save: () => Promise<Result>): Promise<Result> {
    this.#runningSaves += 1;
    try {
      return await save();
    } finally {
      this.#runningSaves -= 1;
    }
  }

  /** Runs the action after the delay, unless the screen has closed by then. Returns a function that cancels it. */
  later(milliseconds: number, action: () => void): () => void {
    const timer = setTimeout(() => {
      this.#stops.delete(cancel);
      action();
    }, milliseconds);
    const cancel = () => clearTimeout(timer);
    return this.onUnmount(cancel);
  }

  /** Calls `stop` when the screen closes, or at once if it has closed already. To call `stop` earlier, call the returned function. */
  onUnmount(stop: () => void): () => void {
    if (this.isOver) stop();
    else this.#stops.add(stop);
    return () => {
      if (this.#stops.delete(stop)) stop();
    };
  }

  /** Can be called more than once. */
  end(): void {
    this.isOver = true;
    for (const stop of this.#stops) stop();
    this.#stops.clear();
  }
}
