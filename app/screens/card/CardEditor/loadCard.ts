import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { MyInfo } from "@/net/calls/adviser";
import type { CardRights } from "./cardFields";

interface LoadedCard {
  card: MyInfo;
  rights: CardRights;
}

/** The card, and what of it the adviser may write. */
export async function loadCard(): Promise<ApiResult<LoadedCard>> {
  const [info, config] = await Promise.all([api.getMyInfo(), api.searchCardConfig()]);
  const failure = [info, config].find(({ success }) => !success);
  if (failure || !info.data) return { ...(failure ?? info), success: false, data: undefined };
  return { success: true, data: { card: info.data, rights: config.data?.modifyColumn ?? {} } };
}
