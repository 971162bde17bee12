export interface Delay<R> {
  /** Settles with the result of the action, after the delay. */
  promise: Promise<Awaited<R>>;
  /** Keeps the action from running and rejects `promise`; does nothing once the action has run. */
  cancel(): void;
}

export function delay<A, R>(action: (argument: A) => R, milliseconds: number, argument?: A): Delay<R> {
  let cancel = () => {};
  const promise = new Promise<Awaited<R>>((resolve, reject) => {
    const timer = setTimeout(() => {
      cancel = () => {};
      new Promise<R>((run) => run(action(argument as A))).then(resolve as (value: R) => void, reject);
    }, milliseconds);
    cancel = () => {
      clearTimeout(timer);
      reject(new Error("timer is cancelled"));
    };
  });
  return { promise, cancel: () => cancel() };
}
