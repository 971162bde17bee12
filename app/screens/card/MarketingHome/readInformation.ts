import { api, asArray, safeParse } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply, isUnanswered } from "@/net/normalizeReply";
import type { ArticleSummary } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";
import type { OwnerEntry } from "@/net/records/OwnerEntry";
import { loadArticles } from "../loadArticles";

const realm = ["ARTICLE", "HEADLINE", "OWNER_CONTENT"];

/** What the adviser recommends to read, the newest first. Entries of which nobody knows what they recommend are left out. */
export async function readInformation(): Promise<ApiResult<OwnerEntry[]>> {
  const { data, ...reply } = normalizeReply(await api.getMarketingList({ position: "LEADS", realm, status: "PUBLISHED" }));
  const entries = asArray(data?.content).filter(({ entity }) => entity);
  const { data: articles, ...articleReply } = await articlesBehind(entries);
  if (!articles) return articleReply;
  return { ...reply, data: entries.map((entry) => completed(entry, articles)).filter(({ entry }) => entry?.entity) };
}

/** Articles by the ids in their entries. They belong to another service, and the entries don't tell their titles. */
type Articles = ReadonlyMap<string, ArticleSummary>;

async function articlesBehind(entries: readonly OwnerEntry[]): Promise<ApiResult<Articles>> {
  const ids = entries.flatMap(({ entity }) => (entity.realm === "ARTICLE" && entity.entityId ? [entity.entityId] : []));
  const linkIds = ids.filter((id) => safeParse.number(id) === undefined);
  const [numbered, ...linked] = await Promise.all([
    articlesWith(ids.filter((id) => !linkIds.includes(id))),
    // The reply has only numbers, so it wouldn't tell which of several articles is meant.
    ...linkIds.map((id) => articlesWith([id])),
  ]);
  // A refused link is that of an article which no longer exists.
  const failure = numbered.success ? linked.find(isUnanswered) : numbered;
  if (failure) return { ...failure, data: undefined };
  const found = [
    ...asArray(numbered.data).map((article) => [article.id, article] as const),
    ...linkIds.map((id, index) => [id, asArray(linked[index]?.data)[0]] as const),
  ];
  return { success: true, data: new Map(found.flatMap(([id, article]) => (article ? [[String(id), article]] : []))) };
}

const articlesWith = async (ids: readonly Id[]): Promise<ApiResult<ArticleSummary[]>> =>
  ids.length > 0 ? loadArticles(ids) : { success: true, data: [] };

function completed(entry: OwnerEntry, articles: Articles): OwnerEntry {
  const { realm: source, entityId } = entry.entity;
  const article = source === "ARTICLE" ? articles.get(String(entityId)) : undefined;
  if (!article) return entry;
  const { id, title, pictureUrl: avatar } = article;
  return { ...entry, entity: { realm: source, entityId: id }, entry: { entity: { title, avatar } } };
}
