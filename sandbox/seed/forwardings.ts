import type { NewOwnerContent } from "@/net/records/OwnerContent";
import type { Adviser } from "./advisers";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import type { Share } from "./shares";
import { uploadsPath } from "./storage";
import type { Visitor } from "./visitors";
import type { Visit } from "./visits";
import type { WechatArticle } from "./wechatArticles";

/** An article that an adviser has made a page of their own of, to forward it. Its addresses may be paths of the sandbox's own. */
export interface OwnerContent extends NewOwnerContent {
  id: number;
  adviserId: number;
  time: number;
  /** Its page still has visitors, who are told so. */
  isDeleted?: true;
}

/** Two pages, and no third. */
const OWN = 24;

/** How many have read the last one that the first adviser has shared; the others have fewer. */
const MAX_READERS = 7;

const HOUR = 3_600_000;

/**
 * The articles that advisers have made pages of their own of, with these pages by their path. The first adviser has
 * forwarded all of his but the last; no customer has opened one today.
 */
export function seedForwardings(articles: WechatArticle[], advisers: Adviser[], visitors: Visitor[], calendar: Calendar) {
  // Pages are stored clean. In these articles there is nothing to be taken out.
  const clean = articles.filter(({ content }) => content && !/<(script|iframe)/.test(content));
  const colleagues = advisers.filter(({ id, independent }) => id !== example.adviser.id && !independent);
  const own = Array.from({ length: OWN }, (_, index) => ({
    adviserId: example.adviser.id,
    time: calendar.daysAgo(OWN - index, 9 + (index % 9), 35),
    article: clean[(OWN - index) % clean.length]!,
  }));
  // Each has one forwarder fewer than the one before it.
  const today = clean
    .slice(0, MAX_READERS)
    .flatMap((article, place) =>
      colleagues.slice(place, MAX_READERS).map(({ id }, index) => ({ adviserId: id, time: calendar.daysAgo(0, 8 + index, 5), article })),
    );

  const made = [...own, ...today].map((one, index) => ({ ...one, id: firstId.ownerContent + index }));
  const shares = made.filter((_, index) => index !== OWN - 1).map(shareOf);
  const looks = shares.slice(0, OWN - 1).flatMap((share, index) => {
    const readers = index === OWN - 2 ? MAX_READERS : (index * 3) % 5;
    return visitors.slice(0, readers).map(({ id }, place) => ({ shareId: share.id, visitorId: id, time: share.time + (place + 1) * HOUR }));
  });
  return {
    ownerContents: made.map(contentOf),
    storedPages: new Map(made.map(({ id, article }) => [pathOf(id), htmlOf(article)])),
    shares,
    visits: looks.map((look, index): Visit => ({ viewId: firstId.visit + 50_000 + index, seconds: 40 + index * 7, ...look })),
  };
}

interface Made {
  id: number;
  adviserId: number;
  time: number;
  article: WechatArticle;
}

const pathOf = (id: number) => `${uploadsPath}/html/forwarded-${id}.html`;

/** As the app stores it: pictures load by themselves, and don't say on whose page they are. */
const htmlOf = ({ content }: WechatArticle) => content.replaceAll("data-src=", 'referrerpolicy="no-referrer" src=');

const contentOf = ({ id, adviserId, time, article: { url, title, author, avatar } }: Made): OwnerContent => ({
  id,
  adviserId,
  time,
  uri: { input: url, output: pathOf(id) },
  title,
  authorName: author,
  avatar,
});

const shareOf = ({ id, adviserId, time, article: { title } }: Made, index: number): Share => ({
  id: `sh${firstId.share + 70_000 + index}`,
  adviserId,
  time,
  channel: index % 3 === 0 ? "SHARE_MOMENTS" : "SHARE_CHAT",
  realm: "OWNER_CONTENT",
  entityId: String(id),
  title,
});
