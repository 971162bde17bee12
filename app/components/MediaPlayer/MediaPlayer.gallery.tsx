/*
 * Shows the player with video and audio, with addresses that can't be loaded, and in the layout
 * for attached audio.
 */
import { image } from "@/common/image";
import { MediaPlayer, type MediaPlayerProps } from "./MediaPlayer";

/**
 * `defaultPause` keeps the player from starting on mounting. The examples with missing files leave
 * it out, so they try to load immediately.
 */
const video: MediaPlayerProps = { type: "VIDEO", url: "/media/market-review.mp4", defaultPause: true };
const audio: MediaPlayerProps = { type: "AUDIO", url: "/media/morning-broadcast.mp3", defaultPause: true, canNext: true };
const avatar = image.college.detail.audioBackground;

export default {
  视频: <MediaPlayer {...video} avatar={avatar} />,
  取不到的视频: <MediaPlayer type="VIDEO" url="/media/missing.mp4" />,
  音频: <MediaPlayer {...audio} avatar={avatar} />,
  取不到的音频: <MediaPlayer type="AUDIO" url="/media/missing.mp3" />,
  附件音频: (
    <div style={{ height: 400 }}>
      <MediaPlayer {...audio} subType="service-detail" />
    </div>
  ),
};
