import type { MediaFile } from "./EducationCourse";
import type { Id } from "./Id";

export interface ShortVideo {
  id: Id;
  title?: string;
  verticalPicUrl?: string;
  sVideos?: MediaFile[];
  /** The product below the video. A layout-configured one has a `productNo` instead of an id. */
  productId?: Id;
  productNo?: string;
  productName?: string;
  productVisible?: boolean;
  firstProperty?: number;
  name?: string;
  templateId?: Id;
  newTemplate?: number;
  productDetailUrl?: string;
  actionType?: string;
}
