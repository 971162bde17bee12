import { api, asArray, env } from "@/common";
import { newUUID } from "@/native/newUUID";
import type { ApiResult } from "@/net/call";
import { isReplyLost } from "@/net/normalizeReply";
import type { NewOwnerContent, OwnerContent } from "@/net/records/OwnerContent";
import { withMessage } from "@/net/withMessage";

interface ArticlePage extends Omit<NewOwnerContent, "uri"> {
  /** HTML that has been cleaned. */
  description: string;
  /** The address of the original article, if there is one. */
  link?: string;
}

const refusal = "保存失败";

/** The last page whose save got no reply, with its address. The platform may have saved this page. */
let unconfirmed: { description: string; output: string } | undefined;

/**
 * Uploads an article's page and adds it to the adviser's own pages. If an earlier save of the same page got no reply, first
 * checks whether it has succeeded, so that the page isn't saved twice.
 */
export async function saveArticlePage({ description, link, title, authorName, avatar }: ArticlePage): Promise<ApiResult<OwnerContent>> {
  if (unconfirmed?.description === description) {
    const found = await findSavedPage(unconfirmed.output);
    if (!found.success) return { ...found, unsaved: "maybe" };
    unconfirmed = undefined;
    if (found.data) return found;
  }
  const output = await uploadArticleHtml(description);
  if (!output) return { success: false, msg: refusal, unsaved: "surely" };
  const reply = await withMessage(api.saveOwnerContent, refusal)({ uri: { input: link ?? output, output }, title, authorName, avatar });
  unconfirmed = isReplyLost(reply) ? { description, output } : undefined;
  return reply;
}

/** Searches the first rows only, because the newest pages come first. */
async function findSavedPage(address: string): Promise<ApiResult<OwnerContent>> {
  const { data, ...reply } = await withMessage(api.listMomentsHistoryArticle, refusal)({ page: 0, pageSize: 20 });
  return { ...reply, data: asArray(data?.content).find(({ uri }) => uri.output === address) };
}

/** Uploads an article's page to a new address. Returns the address, or undefined if the upload fails. */
async function uploadArticleHtml(html: string): Promise<string | undefined> {
  const { bucketname, cdn, path } = env.aliyun;
  const name = `${newUUID()}.html`;
  const file = URL.createObjectURL(new Blob([html], { type: "text/html;charset=utf-8" }));
  const isStored = await api.uploadFile({ bucketName: bucketname, sourceFile: file, ossFile: `${path.html}/${name}`, type: "file" });
  URL.revokeObjectURL(file);
  return isStored ? `${cdn}/${path.html}/${name}` : undefined;
}
