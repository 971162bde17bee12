/** The parts of an entry of the moments, on all pages that show them. */
export { FeedArticleRow as Article } from "./FeedArticleRow";
export { FeedItemFrame as Container } from "./FeedItemFrame";
export { FeedMediaRow as Media } from "./FeedMediaRow";
export { FeedPictureView as Picture } from "./FeedPictureView";
export { FeedTransmitBanner as More } from "./FeedTransmitBanner";
