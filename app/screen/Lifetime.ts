/** What ends with a screen: its timers and its subscriptions. */
export class Lifetime {
  isOver = false;
  readonly #stops = new Set<() => void>();

  /** Runs the action after so many milliseconds, unless it is called off or the screen is gone by then. */
  later(milliseconds: number, action: () => void): () => void {
    const timer = setTimeout(() => {
      this.#stops.delete(callOff);
      action();
    }, milliseconds);
    const callOff = () => clearTimeout(timer);
    return this.onUnmount(callOff);
  }

  /** Takes what ends a subscription, and calls it at the end of the screen. Answers how to end it earlier. */
  onUnmount(stop: () => void): () => void {
    if (this.isOver) stop();
    else this.#stops.add(stop);
    return () => {
      if (this.#stops.delete(stop)) stop();
    };
  }

  /** May be called again. */
  end(): void {
    this.isOver = true;
    for (const stop of this.#stops) stop();
    this.#stops.clear();
  }
}
