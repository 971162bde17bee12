import { genArticleHtml } from "@/cards/feed/sharing/genArticleHtml";
import { api } from "@/common";
import { cleanHtml } from "@/common/cleanHtml";
import { decodeEscapes } from "@/common/decodeEscapes";
import { toHttps } from "@/common/toHttps";
import { assistant } from "@/net/assistant";
import type { FeedItem } from "@/net/records/FeedItem";
import type { Id } from "@/net/records/Id";
import type { OwnerContent } from "@/net/records/OwnerContent";
import type { Article } from "./Article";
import { hasContent } from "./hasContent";
import { wechatArticle } from "./wechatArticle";

/**
 * A WeChat article. `uri` is its link. The other fields come from the list in which the adviser chose it, and take
 * precedence over those of the article's page.
 */
interface LinkedArticle {
  uri: string;
  title?: string;
  author?: string;
  avatar?: string;
}

/** An article that the platform has written. */
interface GeneratedArticle {
  media: FeedItem["media"];
  mediaId?: Id;
}

/** An article that the adviser has forwarded before. */
interface StoredArticle {
  content: Pick<OwnerContent, "uri" | "title" | "authorName" | "avatar">;
}

export type ArticleSource = LinkedArticle | GeneratedArticle | StoredArticle;

/**
 * Loads the article. If it can't be read, the reply is still a success, but contains no article: the screen shows an error
 * in its place.
 */
export async function loadArticle(source: ArticleSource): Promise<{ success: true; data: { article?: Article } }> {
  return { success: true, data: { article: await readableArticle(source).catch(() => undefined) } };
}

async function readableArticle(source: ArticleSource): Promise<Article | undefined> {
  const article = await articleAt(source);
  const description = await cleanHtml(article?.description ?? "");
  return article && hasContent(description) ? { ...article, description } : undefined;
}

function articleAt(source: ArticleSource): Promise<Article | undefined> {
  if ("content" in source) return storedArticle(source);
  return "uri" in source ? linkedArticle(source) : generatedArticle(source);
}

async function linkedArticle({ uri, title, author, avatar }: LinkedArticle): Promise<Article | undefined> {
  // Some lists of articles contain HTTP addresses, but WeChat's pages can only be read by HTTPS.
  const page = await api.readArticlePage(toHttps(uri));
  const article = page && wechatArticle(page, await assistant.getVideoUrls(page));
  if (!article) return undefined;
  return { ...article, title: title || article.title, authorName: author || article.authorName, avatar: avatar || article.avatar };
}

async function generatedArticle({ mediaId }: GeneratedArticle): Promise<Article | undefined> {
  const { success, param: article } = await api.getGenArticleDetail(mediaId ?? "");
  if (!success || !article?.description) return undefined;
  const { title = "", avatar, summary = "", attribute } = article;
  return { description: genArticleHtml(article), title, authorName: attribute?.author?.name || "匿名", avatar, summary };
}

async function storedArticle({ content: { uri, title, authorName = "", avatar } }: StoredArticle): Promise<Article | undefined> {
  const page = await api.readArticlePage(uri.output);
  return page === undefined ? undefined : { description: decodeEscapes(page), title, authorName, avatar };
}
