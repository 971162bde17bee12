/*
 * Checks the order of delivery and what happens when listeners subscribe or unsubscribe while an
 * event is being delivered.
 */
import { expect, it } from "vitest";
import { createSignal, type Unsubscribe } from "./createSignal";

it("calls the listeners in order, and new ones that subscribe during an event only at the next event", () => {
  const signal = createSignal<number>();
  const calls: string[] = [];
  const subscribeAgain = (payload: number) => {
    calls.push(`again ${payload}`);
    signal.subscribe(subscribeAgain);
  };
  signal.subscribe(subscribeAgain);
  signal.subscribe((payload) => calls.push(`last ${payload}`));
  signal.emit(1);
  expect(calls).toEqual(["again 1", "last 1"]);
  signal.emit(2);
  // The last "again 2" comes from the subscription made during event 1. The one made during event
  // 2 isn't called yet.
  expect(calls.slice(2)).toEqual(["again 2", "last 2", "again 2"]);
});

it("doesn't call listeners that unsubscribe during an event, but still calls the others", () => {
  const signal = createSignal();
  const calls: string[] = [];
  const stops: Unsubscribe[] = [];
  const listen = (name: string, listener = () => {}) => stops.push(signal.subscribe(() => (calls.push(name), listener())));
  // Stops itself and "second" before the latter's turn. The emitter goes through a copy of its
  // list, so the signal itself has to hold that call back.
  listen("first", () => stops.slice(0, 2).forEach((stop) => stop()));
  listen("second");
  listen("third");
  signal.emit();
  signal.emit();
  expect(calls).toEqual(["first", "third", "third"]);
});

it("keeps two subscriptions of the same function apart", () => {
  const signal = createSignal();
  let calls = 0;
  const listener = () => void (calls += 1);
  const stop = signal.subscribe(listener);
  signal.subscribe(listener);
  signal.emit();
  expect(calls).toBe(2);
  stop();
  // Stopping twice must not remove the other subscription: 2 calls before, 1 after, 3 in all.
  stop();
  signal.emit();
  expect(calls).toBe(3);
  expect(signal.size).toBe(1);
});
