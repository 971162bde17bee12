import { api } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { Query } from "@/net/Query";
import type { Id } from "@/net/records/Id";
import { withMessage } from "@/net/withMessage";

/** An article's entry on the adviser's smart card. */
export interface CardEntry {
  /** "PUBLISHED", "ARCHIVED" after the article has been removed, or missing if it has never been on the card. */
  status?: string;
}

const PUBLISHED = "PUBLISHED";

export const isOnCard = (entry?: CardEntry): boolean => entry?.status === PUBLISHED;

const place = (entityId: Id) => ({ position: "LEADS", realm: "ARTICLE", entityId });

export async function readCardEntry(article: Id): Promise<ApiResult<CardEntry>> {
  const { data: status, ...reply } = normalizeReply(await api.getOwnerEntryStatus(place(article)));
  return { ...reply, data: { status: status || undefined } };
}

interface Change {
  article: Id;
  isRecommended: boolean;
  user: User;
}

/** Adds the article to the card or removes it, and returns its new entry. */
export const changeCardEntry = (change: Change, currentEntry: Query<ApiResult<CardEntry>>): Promise<ApiResult<CardEntry>> =>
  withMessage(saveCardEntry, change.isRecommended ? "推荐到微营销失败" : "取消推荐失败")(change, currentEntry);

/** Loads the current entry first unless it is known, because a second entry for the same article could never be removed. */
async function saveCardEntry(
  { article, isRecommended, user }: Change,
  currentEntry: Query<ApiResult<CardEntry>>,
): Promise<ApiResult<CardEntry>> {
  const { data: entry, error } = await currentEntry.loadIfNeeded();
  if (error) return error;
  if (isOnCard(entry) === isRecommended) return { success: true, data: entry };
  const reply = entry?.status
    ? await api.publishOwnerEntry({ ...place(article), token: user.token, publish: isRecommended, userId: user.id })
    : await api.saveOwnerEntry(newEntry(article), user.id);
  const { data: _saved, ...answer } = normalizeReply(reply);
  return answer.success ? { ...answer, data: { status: isRecommended ? PUBLISHED : "ARCHIVED" } } : answer;
}

const newEntry = (entityId: Id) => ({ position: "LEADS", entity: { realm: "ARTICLE", entityId }, entry: { entity: null } });
