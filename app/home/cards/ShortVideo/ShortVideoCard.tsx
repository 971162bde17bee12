import { shortVideoPicture } from "@/cards/shortVideoPicture";
import { api, env, screenName, track, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Image } from "@/components/Image/Image";
import { shortVideosPage } from "@/links/actionRoutes";
import type { ShortVideo } from "@/net/records/ShortVideo";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import styles from "./ShortVideoCard.module.css";

const HEIGHT = "calc(86px + 274 * var(--unit))";

/** The number of videos side by side. If there are fewer, the card isn't shown. */
const SHOWN = 2;

/** Short videos that advisers can share. */
export const ShortVideoCard: CardFactory = (config, { context: { user, token }, pushModal, showErrorToast }) => {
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
    const { data, isPending } = useCardData(ref, load, showErrorToast);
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

function VideoCover({ video, onPress }: { video: ShortVideo; onPress: () => void }) {
  return (
    <BaseTouchable className={styles.video} onPress={onPress}>
      <Image className={styles.cover} source={{ uri: shortVideoPicture(video) }} />
      <img className={styles.play} src={image.icon.shortVideoPlay} alt="" />
      <span className={styles.shade}>
        <span className={styles.title} data-lines={3}>
          {video.title}
        </span>
      </span>
    </BaseTouchable>
  );
}
