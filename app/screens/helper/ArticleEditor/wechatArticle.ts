import { decodeEscapes } from "@/common/decodeEscapes";
import type { Article } from "./Article";
import { placeVideos } from "./placeVideos";

/**
 * Extracts the article from the HTML of its WeChat page. Returns undefined if the page contains no article, for example because
 * it was removed.
 */
export function wechatArticle(page: string, videos: readonly object[]): Article | undefined {
  const source = new DOMParser().parseFromString(page, "text/html");
  const content = source.querySelector("#js_content") ?? (videos.length > 0 ? source.createElement("div") : undefined);
  if (!content) return undefined;
  content.innerHTML = decodeEscapes(content.innerHTML);
  placeVideos(content, videos);
  for (const picture of content.querySelectorAll("img")) disableLazyLoading(picture);

  const textAt = (place: string) => source.querySelector(place)?.textContent?.trim() ?? "";
  const metaContent = (name: string) => source.querySelector(`meta[property="og:${name}"]`)?.getAttribute("content") ?? "";
  return {
    description: content.innerHTML,
    title: textAt("#activity-name") || metaContent("title"),
    authorName: textAt("#js_name"),
    avatar: metaContent("image") || content.querySelector("img")?.src,
  };
}

/**
 * Makes a picture load without WeChat's script. `w` and `ratio` are the script's data about the original size. They
 * reserve the picture's space until it has loaded.
 */
function disableLazyLoading(picture: HTMLImageElement): void {
  const { src, w, ratio } = picture.dataset;
  if (src) picture.src = src;
  delete picture.dataset.src;
  // As inline styles, because the saved page is later shown on other sites.
  Object.assign(picture.style, { maxWidth: "100%", height: "auto" });
  const [width, height] = [Number(w), Math.round(Number(w) * Number(ratio))];
  if (width > 0 && height > 0) Object.assign(picture, { width, height });
}
