import { asWebAddress } from "@/common/asWebAddress";
import { asNumber, asRecord } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { MaybeSignedIn } from "@/common/User";
import { articleTarget } from "@/links/articleTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { sourceType } from "@/net/records/sourceType";

type Target = (sent: Record<string, unknown>, context: MaybeSignedIn) => ScreenToOpen | undefined;

/** The screens with further articles, posters and posts, by the `type` that the page sends. */
const lists: Readonly<Record<string, (context: MaybeSignedIn) => ScreenToOpen>> = {
  0: (context) => screenToOpen(screenName.DISCOVERY_CONTENT_LIST, { ...context, isInsuranceEntry: true }),
  1: () => screenToOpen(screenName.LEADS_POSTER_INSURANCE_LIST),
  2: () => screenToOpen(screenName.LEADS_HELPER_WX_INSURANCE_LIST),
};

/**
 * The functions that return the screen for a message of the page, by the message's name. They return undefined if the
 * message contains nothing that can be opened.
 */
export const pageTargets = {
  loadMore: ({ type }, context) => (Object.hasOwn(lists, String(type)) ? lists[String(type)]!(context) : undefined),

  onInfoClick: ({ item }, context) => articleTarget({ id: asRecord(item)?.id, subscribeCategory: "保险" }, context, sourceType.INSURE),

  onPosterClick({ item }) {
    const poster = asRecord(item);
    const id = asNumber(poster?.id);
    const uri = asWebAddress(poster?.uri);
    if (id === undefined || !uri) return undefined;
    return screenToOpen(screenName.LEADS_POSTER_PRODUCE, { data: { id, uri }, isInsuranceEntry: true });
  },
} satisfies Record<string, Target>;
