/*
 * Finds the screen for a recommended entry by the realm of its entity. The function is undefined
 * for a realm that the table lacks, and then so is the result, which means that there is no screen
 * to open.
 */
import { screenName } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { SignedIn } from "@/common/User";
import { articleTarget } from "@/links/articleTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { OwnerEntry } from "@/net/records/OwnerEntry";

type Target = (entry: OwnerEntry, context: SignedIn) => ScreenToOpen | undefined;

const targets = byCode<Readonly<Record<string, Target>>>({
  HEADLINE: ({ entity }, context) => screenToOpen(screenName.LEADS_HEADLINE, { context, id: entity.entityId }),
  OWNER_CONTENT: ({ entry }, context) => {
    // A forwarded article needs its `uri`; without one the result is empty. A missing title
    // becomes an empty string.
    const { title = "", uri, ...content } = entry?.entity ?? {};
    return uri && screenToOpen(screenName.LEADS_HELPER_TRANSMIT_EDIT, { content: { ...content, title, uri }, context });
  },
  ARTICLE: ({ entity }, context) => articleTarget({ id: entity.entityId }, context),
});

/** Returns the screen that shows the recommended article. */
export const informationTarget: Target = (entry, context) => targets[entry.entity.realm]?.(entry, context);
