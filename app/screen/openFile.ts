import { enumType } from "@/common/enumType";
import { screenName } from "@/common/screenName";
import type { ScreenNavigation } from "./ScreenNavigation";

const { img, pdf, video, audio } = enumType.fileType;

interface FileToOpen {
  /** A value of `enumType.fileType`. */
  fileType?: number;
  uri: string;
  title?: string;
  /** The picture shown for a video or audio recording. */
  avatar?: string;
  /** Offers to share a document. */
  showShare?: boolean;
}

type Opener = Pick<ScreenNavigation<unknown, unknown>, "pushModal" | "showModal">;

/** Opens a file of the enterprise in the viewer for its type. Files of unknown types open as documents. */
export function openFile({ fileType, uri, title, avatar = "", showShare }: FileToOpen, screen: Opener): void {
  switch (fileType) {
    case img:
      return screen.showModal(screenName.GALLERY, { index: 0, images: [uri] });
    case video:
    case audio:
      return screen.pushModal(screenName.STUDIO_APPOINT_ATTACHMENT_AV, {
        url: uri,
        mediaType: fileType === video ? "VIDEO" : "AUDIO",
        avatar,
      });
    default:
      return screen.pushModal(screenName.COMPONENTS_PDF, { title, uri, showShare, ...(fileType === pdf && { showWatermark: true }) });
  }
}
