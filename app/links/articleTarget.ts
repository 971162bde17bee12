import { safeParse } from "@/common/safeParse";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { sourceType } from "@/net/records/sourceType";

interface ArticleRef {
  /** From outside it may be anything. */
  id?: unknown;
  /** "保险" is an insurance article. */
  subscribeCategory?: string;
}

/** The screen that shows an article; nothing without its id. `type`, a `sourceType`, says which service knows it. */
export function articleTarget(
  { id, subscribeCategory }: ArticleRef,
  { user, token }: MaybeSignedIn,
  type: number = sourceType.ARTICLE,
): ScreenToOpen | undefined {
  const value = safeParse.id(id);
  if (value === undefined) return undefined;
  return screenToOpen(screenName.DISCOVERY_CONTENT_DETAIL, { param: { value, subscribeCategory }, user, token, type });
}
