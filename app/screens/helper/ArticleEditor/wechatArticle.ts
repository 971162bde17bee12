import type { Article } from "./Article";
import { placeVideos } from "./placeVideos";

const textOf = (source: Document, place: string) => source.querySelector(place)?.textContent?.trim() ?? "";

/**
 * The article in the page of an official account, or nothing when there is none: such a page says that the article was
 * removed, or asks for something. What else surrounds the text belongs to WeChat.
 */
export function wechatArticle(page: string, videos: readonly object[]): Article | undefined {
  const source = new DOMParser().parseFromString(page, "text/html");
  const content = source.querySelector("#js_content") ?? source.createElement("div");
  placeVideos(content, videos);
  for (const picture of content.querySelectorAll("img")) showAtOnce(picture);
  if (!hasContent(content)) return undefined;
  return {
    description: content.innerHTML,
    title: textOf(source, "#activity-name"),
    authorName: textOf(source, "#js_name"),
    avatar: source.querySelector('meta[property="og:image"]')?.getAttribute("content") || content.querySelector("img")?.src,
  };
}

/** Scripts and styles are no text. */
export function hasContent(content: Element): boolean {
  const copy = content.cloneNode(true) as Element;
  for (const element of copy.querySelectorAll("script, style")) element.remove();
  return Boolean(copy.textContent?.trim() || copy.querySelector("img, iframe, video, audio"));
}

/** WeChat's own script loads pictures as they are scrolled to. Its figures let each keep its place until it has come. */
function showAtOnce(picture: HTMLImageElement): void {
  const { src, w, ratio } = picture.dataset;
  if (src) picture.src = src;
  const [width, height] = [Number(w), Math.round(Number(w) * Number(ratio))];
  if (!(width > 0 && height > 0)) return;
  picture.width = width;
  picture.height = height;
}
