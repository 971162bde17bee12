/*
 * Answers the calls about short videos: the list, one video with its product, and the change of
 * that product. The list and the detail share `videoRow`, and the detail adds the fields of the
 * product that `productBelow` finds for the asking adviser. A change is written to
 * `state.videoProducts`, with one entry for an adviser and a video.
 */
import { enumType } from "@/common/enumType";
import type { education as calls } from "@/net/calls/education";
import type { ShortVideo as VideoRecord } from "@/net/records/ShortVideo";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { ShortVideo } from "../../seed/shortVideos";
import { categoryOf, isListed } from "../../selectors/products";
import { productBelow } from "../../selectors/shortVideos";
import { answersFor } from "../answersFor";
import { paymentOf } from "../insurance/insurance";

export const shortVideos = answersFor<typeof calls>({
  getShortVideos: (_sent, request) => request.state.shortVideos.map((video) => videoRow(video, request)),

  getShortVideoDetail({ id }, request) {
    const video = videoWith(id, request);
    return { ...videoRow(video, request), ...productFields(video, request) };
  },

  /** Adds the product only below the adviser's own shares of the video. */
  courseAddProduct({ entCourseId, productNo = "" }, request) {
    const { state, adviser } = request;
    const { id: videoId } = videoWith(entCourseId, request);
    // Takes out the adviser's earlier entry for this video, so that the new one replaces it.
    // Entries of other advisers, and of this adviser for other videos, stay.
    const others = state.videoProducts.filter((one) => one.adviserId !== adviser.id || one.videoId !== videoId);
    state.videoProducts = [...others, { adviserId: adviser.id, videoId, productId: productNo }];
  },
});

/**
 * Compares numbers, because the id may arrive as text: "12" finds the video 12. Text that isn't a
 * number becomes NaN, which equals nothing, so it is refused like an unknown id.
 */
const videoWith = (requestedId: unknown, { state }: RequestContext): ShortVideo =>
  state.shortVideos.find(({ id }) => id === Number(requestedId)) ?? refuse("视频已下架");

const videoRow = ({ id, title, cover, recording }: ShortVideo, request: RequestContext): VideoRecord => ({
  id,
  title,
  verticalPicUrl: request.picture(cover),
  sVideos: [{ fullUrl: request.origins.pagesOrigin + recording.path }],
});

/** Returns the fields that the app needs to open the product below a video. They depend on the product's family. */
function productFields(video: ShortVideo, request: RequestContext): Partial<VideoRecord> {
  const { state, adviser } = request;
  const product = productBelow(state, video, adviser);
  // Without a product the spread in `getShortVideoDetail` adds nothing, and the reply is the plain
  // row.
  if (!product) return {};
  const { id, no, name, family, isOlder } = product;
  // A reply has either `productNo` or `productId`, never both. For families other than insurance,
  // `false` is spread at the end, which adds no fields.
  return {
    productVisible: isListed(product),
    ...(no ? { productNo: no } : { productId: id }),
    productName: name,
    name,
    firstProperty: family,
    templateId: categoryOf(state, product).property,
    newTemplate: isOlder ? 0 : 1,
    ...(family === enumType.productFirstProperty.INS_SERVICE && paymentOf(id, request)),
  };
}
