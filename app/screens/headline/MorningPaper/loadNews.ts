import { api, asArray, safeParse } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { Headline, HeadlineBlock } from "@/net/records/Headline";
import { refusedReply } from "@/net/refusedReply";

const MAX_TRIES = 3;
const FAILURE = "获取早报数据失败";

/** Loads the news from the paper's public address, or from the server if that fails. */
export async function loadNews({ id, json }: Headline): Promise<ApiResult<HeadlineBlock[]>> {
  const address = asWebAddress(json);
  const published = address && (await fetchNewsWithRetry(address, MAX_TRIES));
  if (published) return { success: true, data: published };
  const { data, ...reply } = normalizeReply(await api.getHeadlineJsonByApi({ headlineId: id }));
  if (!reply.success) return { ...reply, msg: FAILURE };
  const kept = parseNews(data);
  return kept ? { ...reply, data: kept } : refusedReply(FAILURE);
}

async function fetchNewsWithRetry(address: string, tries: number): Promise<HeadlineBlock[] | undefined> {
  const news = await fetchNews(address);
  return news || tries === 1 ? news : fetchNewsWithRetry(address, tries - 1);
}

async function fetchNews(address: string): Promise<HeadlineBlock[] | undefined> {
  try {
    // Bypasses the browser's cache, which may contain the unusable reply to the previous try.
    const reply = await api.getRaw(address, { cache: "no-store" });
    return "json" in reply && reply.ok ? parseNews(await reply.json()) : undefined;
  } catch {
    return undefined;
  }
}

/** Returns undefined if the reply isn't a list. */
const parseNews = (list: unknown): HeadlineBlock[] | undefined =>
  safeParse.list(list, (block) => {
    const record = safeParse.record(block) as HeadlineBlock | undefined;
    return record && { ...record, items: asArray(record.items) };
  });
