import type { Adviser } from "../seed/advisers";
import { adviserCard } from "./adviserCard";
import { sitePage, type SitePage } from "./sitePage";

interface Details extends Pick<SitePage, "site" | "report"> {
  /** Whose link led here. */
  adviser?: Adviser;
}

/** Stands where something was that has been withdrawn or deleted since it was shared, or never was there. */
export const gonePage = (title: string, advice: string, { adviser, ...details }: Details = {}): string =>
  sitePage({ title, body: `${adviserCard(adviser)}<section class="gone"><h1>内容已失效</h1><p>${advice}</p></section>`, ...details });
