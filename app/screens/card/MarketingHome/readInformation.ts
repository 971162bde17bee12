import { api, asArray, asNumber } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply, isReplyLost } from "@/net/normalizeReply";
import type { ArticleSummary } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";
import type { OwnerEntry } from "@/net/records/OwnerEntry";
import { loadArticles } from "../loadArticles";

const realm = ["ARTICLE", "HEADLINE", "OWNER_CONTENT"];

/** Loads the articles that the adviser recommends, the newest first. Leaves out entries whose article is missing. */
export async function readInformation(): Promise<ApiResult<OwnerEntry[]>> {
  const { data, ...reply } = normalizeReply(await api.getMarketingList({ position: "LEADS", realm, status: "PUBLISHED" }));
  const entries = asArray(data?.content).filter(({ entity }) => entity);
  const { data: articles, ...articleReply } = await loadArticlesOf(entries);
  if (!articles) return articleReply;
  return { ...reply, data: entries.map((entry) => withArticle(entry, articles)).filter(({ entry }) => entry?.entity) };
}

/** The recommended articles, by the id in their entry. Entries contain no titles, so another service provides the articles. */
type Articles = ReadonlyMap<string, ArticleSummary>;

async function loadArticlesOf(entries: readonly OwnerEntry[]): Promise<ApiResult<Articles>> {
  const ids = entries.flatMap(({ entity }) => (entity.realm === "ARTICLE" && entity.entityId ? [entity.entityId] : []));
  const linkIds = ids.filter((id) => asNumber(id) === undefined);
  const [numbered, ...linked] = await Promise.all([
    articlesWith(ids.filter((id) => !linkIds.includes(id))),
    // Loads linked articles one by one, because a reply doesn't show which article belongs to which link.
    ...linkIds.map((id) => articlesWith([id])),
  ]);
  // A refused link isn't a failure: its article no longer exists.
  const failure = numbered.success ? linked.find(isReplyLost) : numbered;
  if (failure) return { ...failure, data: undefined };
  const found = [
    ...asArray(numbered.data).map((article) => [article.id, article] as const),
    ...linkIds.map((id, index) => [id, asArray(linked[index]?.data)[0]] as const),
  ];
  return { success: true, data: new Map(found.flatMap(([id, article]) => (article ? [[String(id), article]] : []))) };
}

const articlesWith = async (ids: readonly Id[]): Promise<ApiResult<ArticleSummary[]>> =>
  ids.length > 0 ? loadArticles(ids) : { success: true, data: [] };

function withArticle(entry: OwnerEntry, articles: Articles): OwnerEntry {
  const { realm: source, entityId } = entry.entity;
  const article = source === "ARTICLE" ? articles.get(String(entityId)) : undefined;
  if (!article) return entry;
  const { id, title, pictureUrl: avatar } = article;
  return { ...entry, entity: { realm: source, entityId: id }, entry: { entity: { title, avatar } } };
}
