import { asWebAddress } from "@/common/asWebAddress";
import { safeParse } from "@/common/safeParse";

/** Puts the videos where the article has its frames for them. An article that is nothing but a video has no frame. */
export function placeVideos(content: Element, videos: readonly object[]): void {
  const addresses = videos.flatMap((video) => asWebAddress(safeParse.record(video)?.video_url) ?? []);
  const frames = [...content.querySelectorAll("iframe")].filter((frame) => vidOf(frame));
  // Of a video that couldn't be found the list says nothing, and no other must play in its place.
  const isWhole = frames.length === addresses.length;
  frames.forEach((frame, index) => {
    const address = isWhole ? addresses[index] : addresses.find((one) => vidOf({ dataset: { src: one } }) === vidOf(frame));
    if (address) frame.replaceWith(playerOf(address, content.ownerDocument));
    else frame.remove();
  });
  if (frames.length === 0) content.prepend(...addresses.map((address) => playerOf(address, content.ownerDocument)));
}

const vidOf = ({ dataset }: Pick<HTMLElement, "dataset">) => /[?&]vid=([^&]+)/.exec(dataset.src ?? "")?.[1];

/** Tencent Video has a page that plays; WeChat's own videos are files. */
function playerOf(address: string, document: Document): HTMLElement {
  const isPage = new URL(address).pathname.endsWith(".html");
  const player = document.createElement(isPage ? "iframe" : "video");
  player.src = address;
  player.setAttribute(isPage ? "allowfullscreen" : "controls", "");
  // The usual shape, until a file tells its own.
  Object.assign(player.style, { width: "100%", aspectRatio: "auto 16 / 9", border: "0" });
  return player;
}
