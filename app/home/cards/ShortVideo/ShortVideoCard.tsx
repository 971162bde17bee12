import { api, env, screenName, track } from "@/common";
import { shortVideosPage } from "@/links/actionRoutes";
import type { ShortVideo } from "@/net/records/ShortVideo";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import { VideoCover } from "./VideoCover";
import styles from "./VideoCover.module.css";

const HEIGHT = "calc(86px + 274 * var(--unit))";

/** As many as stand side by side. With fewer there is no card. */
const SHOWN = 2;

/** Short films for advisers to pass on. */
export const ShortVideoCard: CardFactory = (config, { context: { user, token }, pushModal, showLoadError }) => {
  const load = () => api.getShortVideos({ entId: user.entId });
  const openAll = () => {
    track.point({ config }, "more_press");
    pushModal(screenName.H5SCREEN, { source: { uri: shortVideosPage(token) } });
  };
  const open = (video: ShortVideo) => {
    track.point({ ...video, config });
    pushModal(screenName.SHORT_VIDEO_DETAIL, { source: { uri: shortVideoPage(video, token) }, id: video.id });
  };

  return function ShortVideos({ ref }) {
    const { data, isPending } = useCardData(ref, load, showLoadError);
    if (isPending) return <CardPlaceholder height={HEIGHT} />;
    const videos = data?.slice(0, SHOWN).filter(({ sVideos }) => sVideos?.length);
    if (videos?.length !== SHOWN) return null;
    return (
      <CardFrame title={config.title?.text} pressesHeading onMore={openAll}>
        <div className={styles.row}>
          {videos.map((video) => (
            <VideoCover key={video.id} video={video} onPress={() => open(video)} />
          ))}
        </div>
      </CardFrame>
    );
  };
};

function shortVideoPage({ id, title = "" }: ShortVideo, token: string): string {
  const query = `id=${id}&title=${encodeURIComponent(title)}&token=${encodeURIComponent(token)}&isRn=1`;
  return `${env.kro.baseService}/advisor/advShotVideoDetail?${query}`;
}
