/** The parts of an entry of the feed. All pages that show the feed import them from here. */
export { FeedArticleRow as Article } from "./FeedArticleRow";
export { FeedItemFrame as Container } from "./FeedItemFrame";
export { FeedMediaRow as Media } from "./FeedMediaRow";
export { FeedPictureView as Picture } from "./FeedPictureView";
export { FeedTransmitBanner as More } from "./FeedTransmitBanner";
