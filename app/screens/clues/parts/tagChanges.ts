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

/** Whoever asks for a visitor's tags earlier may get them without the last changes. */
export const untilStored = (): Promise<unknown> => Promise.allSettled(underway);
