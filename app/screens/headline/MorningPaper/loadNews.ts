import { api, asArray, asList, asRecord } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { Headline, HeadlineBlock } from "@/net/records/Headline";
import { refusedReply } from "@/net/refusedReply";

const MAX_TRIES = 3;
/** The time limit for all tries together. */
const TIME_LIMIT_MS = 5000;
const FAILURE = "获取早报数据失败";

/** Loads the news from the paper's public address, or from the server if that fails. */
export async function loadNews({ id, json }: Headline): Promise<ApiResult<HeadlineBlock[]>> {
  const address = asWebAddress(json);
  const published = address && (await fetchNewsWithRetry(address, AbortSignal.timeout(TIME_LIMIT_MS)));
  if (published) return { success: true, data: published };
  const { data, ...reply } = normalizeReply(await api.getHeadlineJsonByApi({ headlineId: id }));
  if (!reply.success) return { ...reply, msg: FAILURE };
  const kept = parseNews(data);
  return kept ? { ...reply, data: kept } : refusedReply(FAILURE);
}

async function fetchNewsWithRetry(address: string, signal: AbortSignal, tries = MAX_TRIES): Promise<HeadlineBlock[] | undefined> {
  const news = await fetchNews(address, signal);
  return news || tries === 1 || signal.aborted ? news : fetchNewsWithRetry(address, signal, tries - 1);
}

async function fetchNews(address: string, signal: AbortSignal): Promise<HeadlineBlock[] | undefined> {
  try {
    // Bypasses the browser's cache, which may contain the unusable reply to the previous try.
    const reply = await api.getRaw(address, { cache: "no-store", signal });
    return "json" in reply && reply.ok ? parseNews(await reply.json()) : undefined;
  } catch {
    return undefined;
  }
}

/** Returns undefined if the reply isn't a list. */
const parseNews = (list: unknown): HeadlineBlock[] | undefined =>
  asList(list, (block) => {
    const record = asRecord(block) as HeadlineBlock | undefined;
    return record && { ...record, items: asArray(record.items) };
  });
