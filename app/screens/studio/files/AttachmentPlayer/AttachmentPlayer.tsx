import type { MediaPlayerProps } from "@/components/MediaPlayer/MediaPlayer";
import { PlayerScreen } from "@/screen/PlainVideo/PlayerScreen";

export interface AttachmentPlayerParams {
  url: string;
  mediaType: "VIDEO" | "AUDIO";
  /** The picture that covers a video until it plays. */
  avatar?: string;
}

/** Plays an audio or video file of a product, a reservation or a customer. */
export class AttachmentPlayer extends PlayerScreen<AttachmentPlayerParams> {
  override recording(): MediaPlayerProps {
    const { mediaType, url, avatar } = this.props;
    return { type: mediaType, subType: "service-detail", url, avatar };
  }
}
