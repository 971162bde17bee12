/** On their way to the platform, also from an editor that was left. */
const underway = new Set<Promise<unknown>>();

/** Passes on the reply to a change of a visitor's tags. */
export async function storing<Reply>(change: Promise<Reply>): Promise<Reply> {
  underway.add(change);
  try {
    return await change;
  } finally {
    underway.delete(change);
  }
}

/** Asks for a visitor's tags. Any earlier they might come without the last changes. */
export const onceStored = <Reply>(ask: () => Promise<Reply>): Promise<Reply> =>
  underway.size > 0 ? Promise.allSettled(underway).then(ask) : ask();
