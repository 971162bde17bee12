import { enumType } from "@/common/enumType";
import type { Realm } from "@/common/enumType/realms";
import type { Adviser } from "./advisers";
import { HOUR, type Calendar } from "./calendar";
import { example, firstId } from "./examples";
import type { Headline } from "./headlines";
import { investmentKindOf } from "./investmentKinds";
import type { Product } from "./products";
import { seededRandom, type Random } from "./random";
import type { Visitor } from "./visitors";

export interface Sending {
  time: number;
  channel: "SHARE_CHAT" | "SHARE_MOMENTS" | "SHARE";
}

/** The shared content. */
export interface Subject {
  realm: Realm;
  /** The record's id within the realm. An adviser's card, "MICROMARKETING", has none. */
  entityId?: string;
}

/** A share of an adviser's content, by the adviser or by a visitor who has forwarded it. */
export interface Share extends Sending, Subject {
  /** Some calls name it `parentId`, `sharePId` or `shareId`. */
  id: string;
  /** Later sendings of the same link or code. */
  again?: Sending[];
  /** The adviser whose content was shared, even if visitors have forwarded it. */
  adviserId: number;
  /** "PRODUCT_V1" for products with a layout of their own, and "ARTICLE_GENE_WEALTH" for articles on wealth. */
  realmVersion?: string;
  /** Empty if the app sends none: for the adviser's card, a poster and pictures. */
  title: string;
  /** The content inside the shared one, such as the morning paper in a post for the moments. */
  association?: Subject;
  /** The visitor who has forwarded another share, and the id of that share. */
  visitorId?: number;
  from?: string;
}

const DAYS = 30;

const { TRANSACTION_SERVICE, INS_SERVICE } = enumType.productFirstProperty;

/** The realms of two product families. The others have the realm "PRODUCT". */
const realms: Readonly<Record<number, Realm>> = { [TRANSACTION_SERVICE]: "LM", [INS_SERVICE]: "INS" };

export function seedShares(
  advisers: Adviser[],
  visitors: Visitor[],
  products: Product[],
  headlines: Headline[],
  calendar: Calendar,
): Share[] {
  const random = seededRandom("shares");
  const active = advisers.filter((adviser) => adviser.status === enumType.independentAdviserStatus.SUCCESS);
  const ownOf = (adviser: Adviser) => {
    const count = adviser.id === example.adviser.id ? 48 : random.int(0, 4);
    return Array.from({ length: count }, (_, index) => share(adviser.id, (index * 3) % DAYS, products, random, calendar));
  };
  const own = [...active.flatMap(ownOf), ...sharesOfPapers(active, headlines, calendar)];
  const shares = own.map((one, index): Share => ({ id: `sh${firstId.share + index}`, ...one }));
  const passedOn = shares
    .filter((_, index) => index % 6 === 5)
    .map((from, index): Share => ({
      ...from,
      id: `sh${firstId.share + own.length + index}`,
      time: calendar.after(from.time, HOUR),
      visitorId: random.pick(visitors).id,
      from: from.id,
    }));
  return [...shares, ...passedOn];
}

function share(adviserId: number, days: number, products: Product[], random: Random, calendar: Calendar): Omit<Share, "id"> {
  const product = random.pick(products.filter(({ state }) => state === "on sale"));
  const subject = random.chance(0.5) ? productSubject(product) : { realm: "MICROMARKETING" as const, title: "" };
  const picked = random.pick(["SHARE_CHAT", "SHARE_MOMENTS"] as const);
  // Private funds may not be offered in public.
  const channel = subject.realm === "PRODUCT" && investmentKindOf(product.name).isFund ? "SHARE_CHAT" : picked;
  return { adviserId, time: calendar.daysAgo(days, random.int(7, 20), random.int(0, 59)), channel, ...subject };
}

export function productSubject({ family, no, outId, name }: Product): Subject & Pick<Share, "realmVersion" | "title"> {
  if (no) return { realm: "PRODUCT", entityId: no, realmVersion: "PRODUCT_V1", title: name };
  return { realm: realms[family] ?? "PRODUCT", entityId: outId, title: name };
}

/**
 * Returns the shares of the morning papers. About a third of the advisers have shared each paper. The example's adviser hasn't
 * shared today's yet.
 */
function sharesOfPapers(advisers: Adviser[], headlines: Headline[], calendar: Calendar): Omit<Share, "id">[] {
  const random = seededRandom("papers passed on");
  return headlines.flatMap(({ id, title, time }, days) =>
    advisers
      .filter((adviser) => random.chance(0.3) && (days > 0 || adviser.id !== example.adviser.id))
      .map((adviser) => ({
        adviserId: adviser.id,
        time: Math.max(time, calendar.daysAgo(days, random.int(8, 12), random.int(0, 59))),
        channel: random.pick(["SHARE_CHAT", "SHARE_MOMENTS"] as const),
        realm: "HEADLINE",
        entityId: String(id),
        title,
      })),
  );
}
