import { asId } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { sourceType } from "@/net/records/sourceType";

interface ArticleRef {
  /** External data that may have any type. */
  id?: unknown;
  /** "保险" for articles on insurance. */
  subscribeCategory?: string;
}

/**
 * Returns the screen for an article, or undefined without its id. `type` is a value of `sourceType` and names the service
 * that has the article.
 */
export function articleTarget(
  { id, subscribeCategory }: ArticleRef,
  { user, token }: MaybeSignedIn,
  type: number = sourceType.ARTICLE,
): ScreenToOpen | undefined {
  const value = asId(id);
  if (value === undefined) return undefined;
  return screenToOpen(screenName.DISCOVERY_CONTENT_DETAIL, { param: { value, subscribeCategory }, user, token, type });
}
