import { api, asArray } from "@/common";
import type { ApiResult } from "@/net/call";
import { isUnanswered } from "@/net/normalizeReply";
import type { NewOwnerContent, OwnerContent } from "@/net/records/OwnerContent";
import { withMessage } from "@/net/withMessage";
import { uploadArticleHtml } from "./uploadArticleHtml";

interface ArticlePage extends Omit<NewOwnerContent, "uri"> {
  /** Clean HTML. */
  description: string;
  /** Where the article came from, when that is another page. */
  link?: string;
}

const refusal = "保存失败";

/** The last page of which nobody knows whether the platform has noted it, and its address. */
let lost: { description: string; output: string } | undefined;

/** Stores an article's page and has the platform note it as the adviser's. Saved again after a reply that got lost, it is still one. */
export async function saveArticlePage({ description, link, title, authorName, avatar }: ArticlePage): Promise<ApiResult<OwnerContent>> {
  if (lost?.description === description) {
    const found = await notedAt(lost.output);
    if (!found.success) return { ...found, unsaved: "maybe" };
    lost = undefined;
    if (found.data) return found;
  }
  const output = await uploadArticleHtml(description);
  if (!output) return { success: false, msg: refusal, unsaved: "surely" };
  const reply = await withMessage(api.saveOwnerContent, refusal)({ uri: { input: link ?? output, output }, title, authorName, avatar });
  lost = isUnanswered(reply) ? { description, output } : undefined;
  return reply;
}

/** The newest pages come first. */
async function notedAt(address: string): Promise<ApiResult<OwnerContent>> {
  const { data, ...reply } = await withMessage(api.listMomentsHistoryArticle, refusal)({ page: 0, pageSize: 20 });
  return { ...reply, data: asArray(data?.content).find(({ uri }) => uri.output === address) };
}
