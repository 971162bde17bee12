import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { webAddress } from "@/common/webAddress";
import styles from "./PlainVideo.module.css";

export interface MediaPlayerHandle {
  /** Whether the video covers the whole phone, beyond the app. */
  isFullScreen(): boolean;
  lockToPortrait(): void;
  shutdown(): void;
}

interface Props {
  ref?: Ref<MediaPlayerHandle>;
  url: string;
}

/** Plays a video with the browser's own controls, at once where the browser lets it. */
export function MediaPlayer({ ref, url }: Props) {
  const video = useRef<HTMLVideoElement>(null);
  const address = webAddress(url);
  const [hasFailed, setHasFailed] = useState(!address);
  useImperativeHandle(ref, () => ({
    isFullScreen: () => document.fullscreenElement !== null && document.fullscreenElement === video.current,
    lockToPortrait: () => void document.exitFullscreen(),
    shutdown: () => video.current?.pause(),
  }));
  if (hasFailed) return <p className={styles.failure}>视频暂时无法播放</p>;
  // The recordings have no texts to show with them.
  // oxlint-disable-next-line jsx-a11y/media-has-caption
  return <video ref={video} className={styles.video} src={address} controls autoPlay playsInline onError={() => setHasFailed(true)} />;
}
