import type { ShortVideo } from "@/net/records/ShortVideo";

/** Makes the object storage return the frame of a video after one second. */
const snapshot = "?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast";

/** Returns the cover of a video, or one of its frames if it has none. */
export function shortVideoPicture({ verticalPicUrl, sVideos }: ShortVideo): string | undefined {
  const film = sVideos?.[0]?.fullUrl;
  return verticalPicUrl || (film && film + snapshot);
}
