import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Product } from "../seed/products";
import type { ShortVideo } from "../seed/shortVideos";
import { productBy } from "./products";

/** Returns the product that the adviser has added below the video. It may have been withdrawn since. */
export const productBelow = (state: State, video: ShortVideo, adviser: Adviser | undefined): Product | undefined =>
  productBy(state, state.videoProducts.find((one) => one.videoId === video.id && one.adviserId === adviser?.id)?.productId);
