import type { Adviser } from "./advisers";
import type { Article } from "./articles";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { pictureOf } from "./pictureOf";
import { postCategories } from "./postTexts";
import { seededRandom } from "./random";
import type { Share } from "./shares";

/** A text with pictures or an article, which advisers forward to their moments. */
export interface Post {
  id: number;
  categoryId: number;
  isRecommended: boolean;
  comment: string;
  /** Paths. For an article this is its cover. */
  pictures: string[];
  article?: Pick<Article, "title" | "outId">;
  time: number;
}

/** The number of recommended posts in each category. */
const RECOMMENDED = 4;

const categoryId = (shelf: number) => firstId.postCategory + shelf;

export const seedPostCategories = () => postCategories.map(({ name, realm }, index) => ({ id: categoryId(index), name, realm }));

export function seedPosts(articles: Article[], calendar: Calendar): Post[] {
  const posts = postCategories.flatMap(({ posts: lines }, shelf) =>
    lines.map(({ comment, posters = [], photos = [], article: title }, place) => {
      const article = articles.find((one) => one.title === title);
      return {
        categoryId: categoryId(shelf),
        isRecommended: place < RECOMMENDED,
        comment,
        pictures: [
          ...posters.map((text) => pictureOf("poster", text)),
          ...photos.map((text) => pictureOf("activity", text)),
          ...(article ? [pictureOf("article", article.title)] : []),
        ],
        article,
        // Several posts may fall on one working day. The first is then the newest.
        time: calendar.daysAgoOnWorkday(place, 7 + shelf * 3, 59 - place * 2),
      };
    }),
  );
  return posts.map((post, index) => ({ id: firstId.post + index, ...post }));
}

/** Returns the shares of posts. Colleagues have forwarded most posts, and the example's adviser only the second one. */
export function seedPostShares(posts: Post[], advisers: Adviser[], calendar: Calendar): Share[] {
  const random = seededRandom("posts forwarded");
  const colleagues = advisers.filter(({ id, independent }) => id !== example.adviser.id && !independent);
  const shares = posts.flatMap((post, index) => {
    const forwarding = colleagues.filter(() => random.chance(((index + 3) % 5) / 10)).map(({ id }) => id);
    return (index === 1 ? [...forwarding, example.adviser.id] : forwarding).map((adviserId) => ({
      adviserId,
      time: Math.min(post.time + random.int(1, 20) * 600_000, calendar.now),
      channel: "SHARE" as const,
      realm: "CONTENT" as const,
      entityId: String(post.id),
      title: post.article?.title ?? "",
    }));
  });
  return shares.map((share, index) => ({ id: `sh${firstId.share + 60_000 + index}`, ...share }));
}
