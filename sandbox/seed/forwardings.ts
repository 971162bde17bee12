import type { NewOwnerContent } from "@/net/records/OwnerContent";
import type { Adviser } from "./advisers";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { seededRandom } from "./random";
import type { Share } from "./shares";
import { uploadsPath } from "./storage";
import type { Visitor } from "./visitors";
import type { Visit } from "./visits";
import type { WechatArticle } from "./wechatArticles";

/** An adviser's copy of an article, which customers see instead of the original. Its addresses may be paths on the sandbox. */
export interface OwnerContent extends NewOwnerContent {
  id: number;
  adviserId: number;
  time: number;
  /** The page still exists, and tells visitors that the article was removed. */
  isDeleted?: true;
}

/** The number of the first adviser's copies, enough for two pages. */
const OWN_COPIES = 24;

/** The number of readers of the last article that the first adviser has shared. The others have fewer. */
const MAX_READERS = 7;

/**
 * Returns the advisers' copies of articles, the stored pages of the copies by path, their shares and the visits to these. The
 * first adviser has shared all of their own copies except for the newest. No customer has opened a copy today.
 */
export function seedForwardings(articles: WechatArticle[], advisers: Adviser[], visitors: Visitor[], calendar: Calendar) {
  // Leaves out articles with scripts or frames, because stored pages never contain any.
  const clean = articles.filter(({ content }) => content && !/<(script|iframe)/.test(content));
  const colleagues = advisers.filter(({ id, independent }) => id !== example.adviser.id && !independent);
  const own = Array.from({ length: OWN_COPIES }, (_, index) => ({
    adviserId: example.adviser.id,
    time: calendar.workdaysAgo(OWN_COPIES - index, 9 + ((4 * index) % 9), (35 + 7 * index) % 60),
    article: clean[(OWN_COPIES - index) % clean.length]!,
  }));
  // Each article was forwarded by one colleague fewer than the one before it.
  const today = clean
    .slice(0, MAX_READERS)
    .flatMap((article, place) =>
      colleagues.slice(place, MAX_READERS).map(({ id }, index) => ({ adviserId: id, time: calendar.daysAgo(0, 8 + index, 5), article })),
    );

  const copies = [...own, ...today].map((one, index) => ({ ...one, id: firstId.ownerContent + index }));
  const shares = copies.filter((_, index) => index !== OWN_COPIES - 1).map(shareOf);
  const random = seededRandom("readers of copies");
  const visits = shares.slice(0, OWN_COPIES - 1).flatMap((share, index) => {
    const readers = index === OWN_COPIES - 2 ? MAX_READERS : (index * 3) % 5;
    return visitors.slice(0, readers).map(({ id }) => ({
      shareId: share.id,
      visitorId: id,
      time: share.time + random.int(1, 300) * 60_000,
      seconds: random.int(20, 400),
    }));
  });
  return {
    ownerContents: copies.map(contentOf),
    storedPages: new Map(copies.map(({ id, article }) => [pathOf(id), htmlOf(article)])),
    shares,
    visits: visits.map((visit, index): Visit => ({ viewId: firstId.visit + 50_000 + index, ...visit })),
  };
}

interface Copy {
  id: number;
  adviserId: number;
  time: number;
  article: WechatArticle;
}

const pathOf = (id: number) => `${uploadsPath}/html/forwarded-${id}.html`;

/** The app stores pages like this: pictures load without a script and a referrer. The advisers have removed the advertisements. */
const htmlOf = ({ content }: WechatArticle) =>
  content.replaceAll("data-src=", 'referrerpolicy="no-referrer" src=').replace(/<section[^>]*><p>【广告】.*<\/section>/, "");

const contentOf = ({ id, adviserId, time, article: { url, title, author, avatar } }: Copy): OwnerContent => ({
  id,
  adviserId,
  time,
  uri: { input: url, output: pathOf(id) },
  title,
  authorName: author,
  avatar,
});

const shareOf = ({ id, adviserId, time, article: { title } }: Copy, index: number): Share => ({
  id: `sh${firstId.share + 70_000 + index}`,
  adviserId,
  time,
  channel: index % 3 === 0 ? "SHARE_MOMENTS" : "SHARE_CHAT",
  realm: "OWNER_CONTENT",
  entityId: String(id),
  title,
});
