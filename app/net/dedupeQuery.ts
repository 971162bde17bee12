interface SentQuery {
  time: number;
  reply: Promise<object>;
}

/** The longest time between two equal queries that count as one, in milliseconds. */
const MAX_PAUSE_MS = 50;

/** The pending queries. Equal queries have the same key. */
const sent = new Map<string, SentQuery>();

/**
 * Sends a query for data that a screen shows. If an equal one has just been sent, returns the reply to that one, because several
 * parts of the app often load the same data at the same moment.
 */
export function dedupeQuery(key: string, send: () => Promise<object>): Promise<object> {
  const known = sent.get(key);
  if (known && performance.now() - known.time < MAX_PAUSE_MS) return known.reply;
  const query = { time: performance.now(), reply: send() };
  sent.set(key, query);
  void query.reply.finally(() => sent.get(key) === query && sent.delete(key));
  return query.reply;
}

/** Must be called after each change of the platform's data, because the pending replies may not contain it. */
export const forgetSentQueries = (): void => sent.clear();
