import { buildConfig } from "@/common/buildConfig";
import { global } from "@/common/global";
import { userStorage } from "@/storage/userStorage";
import { getRaw } from "./http";

/** Returns the HTML of the page at an address, or undefined if it can't be loaded. Never rejects. */
export async function readArticlePage(address: string): Promise<string | undefined> {
  const reply = await (address.startsWith(global.VALID_WECHAT_URI_PREFIX) ? getThroughRelay(address) : getRaw(address));
  // The connection may break while the text loads.
  return "text" in reply && reply.ok ? reply.text().catch(() => undefined) : undefined;
}

/** Loads the page through a relay, because browsers don't let the app read WeChat's own pages. */
async function getThroughRelay(address: string) {
  const headers = { Authorization: `Bearer ${await userStorage.getUserToken()}` };
  return getRaw(buildConfig.articleRelay + encodeURIComponent(address), { headers });
}
