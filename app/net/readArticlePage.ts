import { buildConfig } from "@/common/buildConfig";
import { global } from "@/common/global";
import { userStorage } from "@/storage/userStorage";
import { getRaw } from "./http";

/** The text of the page at an address, as it was written. Nothing when it can't be read. Never rejects. */
export async function readArticlePage(address: string): Promise<string | undefined> {
  const reply = await (address.startsWith(global.VALID_WECHAT_URI_PREFIX) ? readByRelay(address) : getRaw(address));
  // The line may break while the text comes.
  return "text" in reply && reply.ok ? reply.text().catch(() => undefined) : undefined;
}

/** Browsers don't let the app read WeChat's own pages. */
async function readByRelay(address: string) {
  const headers = { Authorization: `Bearer ${await userStorage.getUserToken()}` };
  return getRaw(buildConfig.articleRelay + encodeURIComponent(address), { headers });
}
