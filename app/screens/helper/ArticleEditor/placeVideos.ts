import { asWebAddress } from "@/common/asWebAddress";
import { asRecord } from "@/common/outsideValues";

/**
 * Replaces the article's video frames with players. An article that consists of a video alone has no frame, so the player is
 * added at the top.
 */
export function placeVideos(content: Element, videos: readonly object[]): void {
  const addresses = videos.flatMap((video) => asWebAddress(asRecord(video)?.video_url) ?? []);
  const frames = [...content.querySelectorAll("iframe")].filter((frame) => vidOf(frame));
  // Matches videos and frames by their order. If `videos` is incomplete, matches them by their id.
  const isComplete = frames.length === addresses.length;
  frames.forEach((frame, index) => {
    const address = isComplete ? addresses[index] : addresses.find((one) => vidOf({ dataset: { src: one } }) === vidOf(frame));
    if (address) frame.replaceWith(playerOf(address, content.ownerDocument));
    else frame.remove();
  });
  if (frames.length === 0) content.prepend(...addresses.map((address) => playerOf(address, content.ownerDocument)));
}

const vidOf = ({ dataset }: Pick<HTMLElement, "dataset">) => /[?&]vid=([^&]+)/.exec(dataset.src ?? "")?.[1];

/** Returns a frame for a page of Tencent Video, or a player for one of WeChat's own video files. */
function playerOf(address: string, document: Document): HTMLElement {
  const isPage = new URL(address).pathname.endsWith(".html");
  const player = document.createElement(isPage ? "iframe" : "video");
  player.src = address;
  player.setAttribute(isPage ? "allowfullscreen" : "controls", "");
  // 16:9 until the real size of a video file is known.
  Object.assign(player.style, { width: "100%", aspectRatio: "auto 16 / 9", border: "0" });
  return player;
}
