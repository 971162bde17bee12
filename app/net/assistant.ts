import { articleVideos, videosOfFrames, type ArticleVideo } from "@/common/articleVideos";
import { global } from "@/common/global";
import { isRecord } from "@/common/isRecord";
import { articles } from "./calls/articles";
import { sendCall } from "./sendCall";

/** The reply about one video. The first field of `param` contains the video's record. After a failure, `param` is missing. */
interface VideoReply {
  param?: unknown;
}

function playerAddress(vid: string): string {
  const { origin } = new URL(global.VALID_WECHAT_URI_PREFIX);
  const query = new URLSearchParams({ origin, vid, autoplay: "false", full: "true", show1080p: "false", isDebugIframe: "false" });
  return `https://v.qq.com/txp/iframe/player.html?${query}`;
}

function findVideo({ vid, article }: ArticleVideo): VideoReply | Promise<VideoReply> {
  if (!article) return { param: { videoObj: { video_url: playerAddress(vid) } } };
  return sendCall(articles.getVideoCovers, { idx: 1, ...article, wx_token: "", vids: vid });
}

/** Finds the videos of a WeChat article, so that a page of the app can play them. */
export const assistant = {
  /** Returns the records of the videos in the page's text, in the same order. Videos that can't be found are left out. */
  async getVideoUrls(page: string): Promise<object[]> {
    const replies = await Promise.all(articleVideos(page).map(findVideo));
    return replies.map(({ param }) => isRecord(param) && Object.values(param)[0]).filter(isRecord);
  },

  getIframePromiseArray: (page: string) => videosOfFrames(page).map(findVideo),
};
