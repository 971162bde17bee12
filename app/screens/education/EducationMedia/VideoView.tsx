import type { Ref } from "react";
import { asArray, asString } from "@/common";
import type { MediaPlayerProps } from "@/components/MediaPlayer/MediaPlayer";
import { FloatingBack, Image, MediaPlayer } from "@/uiKit";
import { ItemTexts, type ItemViewProps } from "./ItemTexts";
import styles from "./ItemView.module.css";

interface Props extends ItemViewProps {
  ref: Ref<MediaPlayer>;
  navigator: MediaPlayerProps["navigator"];
  autoPlay: boolean;
  onEnd: () => void;
  onBack: () => void;
}

/** The page of a video. The video stays at the top while the texts scroll. */
export function VideoView({ ref, course, isLoading, navigator, autoPlay, onEnd, onBack, onOpenFile }: Props) {
  const { title, picUrl, videos } = course;
  const player = { url: asString(asArray(videos)[0]?.fullUrl), avatar: picUrl, navigator, defaultPause: !autoPlay, onPlayEnd: onEnd };
  return (
    <>
      <div className={styles.stage}>
        {isLoading ? <Image source={{ uri: picUrl }} /> : <MediaPlayer ref={ref} type="VIDEO" {...player} />}
        <FloatingBack onPress={onBack} />
      </div>
      <div className={styles.texts}>
        <h2>
          <span data-lines={2}>{asString(title)}</span>
        </h2>
        {!isLoading && <ItemTexts course={course} onOpenFile={onOpenFile} />}
      </div>
    </>
  );
}
