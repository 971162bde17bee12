import { createSignal, type Unsubscribe } from "@/native/createSignal";

/**
 * The position of swipeable pages, such as 1.5 between the second and the third. Updated in every frame of a swipe. Its
 * listeners move elements directly, without a React render.
 */
export class ScrollValue {
  #value: number;
  readonly #changed = createSignal<number>();

  constructor(value = 0) {
    this.#value = value;
  }

  get value(): number {
    return this.#value;
  }

  set(value: number): void {
    this.#value = value;
    this.#changed.emit(value);
  }

  subscribe(listener: (value: number) => void): Unsubscribe {
    return this.#changed.subscribe(listener);
  }
}
