import type { MediaPlayerProps } from "@/components/MediaPlayer/MediaPlayer";
import { PlayerScreen } from "@/screen/PlainVideo/PlayerScreen";

export interface AttachmentPlayerParams {
  url: string;
  mediaType: "VIDEO" | "AUDIO";
  /** Covers a video until it shows. */
  avatar?: string;
}

/** A recording among the files of a product, a reservation or a customer. */
export class AttachmentPlayer extends PlayerScreen<AttachmentPlayerParams> {
  override recording(): MediaPlayerProps {
    const { mediaType, url, avatar } = this.props;
    return { type: mediaType, subType: "service-detail", url, avatar };
  }
}
