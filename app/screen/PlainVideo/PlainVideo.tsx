import type { MediaPlayerProps } from "@/components/MediaPlayer/MediaPlayer";
import { PlayerScreen } from "./PlayerScreen";

export interface PlainVideoParams {
  videoUrl: string;
}

/** Plays a video from a web page or an activity. */
export class PlainVideo extends PlayerScreen<PlainVideoParams> {
  override recording(): MediaPlayerProps {
    return { type: "VIDEO", url: this.props.videoUrl };
  }
}
