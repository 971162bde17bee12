import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { Headline } from "@/net/records/Headline";

const nothingNew = { success: false, msg: "暂无新发布早报" };

/** Loads the latest morning paper. Fails if the enterprise has disabled the paper or hasn't published one. */
export async function loadLatestHeadline(entId: number | undefined): Promise<ApiResult<Headline>> {
  const { success, data: modules, msg } = await api.getMicroMarketing({ entId });
  if (!success) return { success, msg };
  if (!modules?.HEADLINE || modules.HEADLINE === "false") return nothingNew;
  const latest = normalizeReply(await api.getLatestHeadline());
  if (!latest.success) return { success: false, msg: latest.msg };
  return latest.data?.headline ? { success: true, data: latest.data.headline } : nothingNew;
}
