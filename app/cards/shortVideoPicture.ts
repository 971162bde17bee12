import type { ShortVideo } from "@/net/records/ShortVideo";

/** What the object storage draws from a film: the moment after one second. */
const snapshot = "?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast";

/** A video's cover, or a moment of its own where it has none. */
export function shortVideoPicture({ verticalPicUrl, sVideos }: ShortVideo): string | undefined {
  const film = sVideos?.[0]?.fullUrl;
  return verticalPicUrl || (film && film + snapshot);
}
