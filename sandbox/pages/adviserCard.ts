import { enumType } from "@/common/enumType";
import { escapeText } from "../pictures/svgPicture";
import type { Adviser } from "../seed/advisers";
import { isApproved } from "../selectors/advisers";

/**
 * Returns the adviser's card at the top of a shared page, with a link to the whole business card. Returns an empty text if
 * the adviser isn't approved, for example after leaving the enterprise.
 */
export function adviserCard(adviser: Adviser | undefined): string {
  if (!adviser || !isApproved(adviser)) return "";
  const { outId, name, position, mobile, card } = adviser;
  const href = `${enumType.SharePage.ADVISOR}?${new URLSearchParams({ faId: outId })}`;
  return `<section class="adviser">
<a class="row" href="${escapeText(href)}">${portrait(adviser)}<span>${escapeText(name)}<small>${escapeText(card.positionDesc || position)}</small></span></a>
<a class="call" href="tel:${escapeText(mobile)}">联系我</a>
</section>`;
}

/** Returns the adviser's picture, or an empty text if the adviser hasn't uploaded one. */
export const portrait = ({ picture }: Adviser): string => picture && `<img src="${escapeText(picture)}" alt="">`;
