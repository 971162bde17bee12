import type { Adviser } from "../seed/advisers";
import { adviserCard } from "./adviserCard";
import { sitePage, type SitePage } from "./sitePage";

interface Details extends Pick<SitePage, "site" | "report"> {
  /** The adviser whose link was opened. */
  adviser?: Adviser;
}

/** Returns the page for content that was withdrawn or deleted, or has never existed. */
export const gonePage = (title: string, advice: string, { adviser, ...details }: Details = {}): string =>
  sitePage({ title, body: `${adviserCard(adviser)}<section class="gone"><h1>内容已失效</h1><p>${advice}</p></section>`, ...details });
