import { screenName } from "@/common";
import type { FeedItem } from "@/net/records/FeedItem";
import type { FeedContent } from "./FeedContent";
import type { FeedHost } from "./FeedHost";

type Opener = Pick<FeedHost, "context" | "pushModal">;

const screens: Partial<Record<FeedItem["media"], (item: FeedContent, opener: Opener) => void>> = {
  HEADLINE: ({ mediaId }, { context, pushModal }) => pushModal(screenName.LEADS_HEADLINE, { context, id: mediaId }),

  ARTICLE: ({ uri }, { context, pushModal }) => pushModal(screenName.LEADS_HELPER_WX_LINK, { uri, context }),

  GENE_ARTICLE: ({ mediaId, media }, { context, pushModal }) =>
    pushModal(screenName.LEADS_HELPER_TRANSMIT_EDIT, { mediaId, media, context }),

  LIVE: ({ mediaId }, { pushModal }) => pushModal(screenName.LIVE_SHOW_DETAIL, { id: mediaId, center: true }),

  TEACH(item, { context, pushModal }) {
    const course = { ...item, id: item.mediaId };
    if (item.type === "TOPIC") {
      pushModal(screenName.EDUCATION_TOPIC_DETAIL, { course: { id: course.id, title: course.title }, center: true, context });
    } else pushModal(screenName.EDUCATION_MEDIA_DETAIL, { course, courseList: [course], center: true, context });
  },
};

/** Opens what lies behind an entry: the paper, the article, the live show or the course. */
export function openContent(item: FeedContent, opener: Opener): void {
  screens[item.media]?.(item, opener);
}
