import { userStorage } from "@/storage/userStorage";
import type { ApiResult } from "./call";
import { type CallName, catalogue } from "./catalogue";
import { notSignedIn } from "./http/replies";
import type { AnyReply } from "./normalizeReply";
import { addPendingSave, pendingSaves } from "./pendingSaves";
import type { DataOf, Query, QueryState } from "./Query";

/**
 * Changes data that the platform only stores as a whole. Passes the current data to `save`, after reloading them if they may
 * be outdated. `name` is the call that returns the data. Several saves of the same data run one after another, even if the
 * adviser leaves the screen.
 */
export function saveWithCurrentData<Reply extends AnyReply>(
  query: Query<Reply>,
  name: CallName,
  save: (data: DataOf<Reply>) => Promise<ApiResult>,
): Promise<ApiResult> {
  const loading = loadAfter(pendingSaves(new Set([catalogue[name]])), query);
  const saving = loading.then(({ data, error }) =>
    data === undefined || error ? { ...error, success: false, data: undefined, unsaved: "surely" as const } : save(data),
  );
  return addPendingSave([name], saving);
}

/** Loads the data when the earlier saves have ended, unless the adviser has signed out meanwhile. */
async function loadAfter<Reply extends AnyReply>(
  earlier: Promise<unknown> | undefined,
  query: Query<Reply>,
): Promise<Partial<QueryState<DataOf<Reply>>>> {
  const token = userStorage.context?.token;
  // Without a subscriber, the query wouldn't notice the earlier saves. The screen may close meanwhile.
  const stop = query.subscribe(() => {});
  try {
    await earlier;
    return userStorage.context?.token === token ? await query.loadIfNeeded() : { error: notSignedIn };
  } finally {
    stop();
  }
}
