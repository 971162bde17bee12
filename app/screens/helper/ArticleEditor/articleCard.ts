/*
 * Builds the share card for a saved article: the page's id and the user give the origin, the
 * started share turns it into a link, and the article supplies the rest.
 */
import { recommendation } from "@/cards/feed/sharing/recommendation";
import { compact, enumType } from "@/common";
import type { User } from "@/common/User";
import type { SharedCard } from "@/screen/services/SharedCard";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { SavedArticle } from "./saveArticle";

/** The link to the adviser's own page with what a chat shows of it. */
export async function articleCard(share: StartedShare, { content, article, hidesCard }: SavedArticle, user: User): Promise<SharedCard> {
  const { SharePage, shareRegisterSource } = enumType;
  const origin = shareOrigin(content.id, shareRegisterSource.FORWARD_ASSISTANT, user);
  const url = await share.link(SharePage.ASSISTANT, { ...origin, hideCard: hidesCard });
  const { title, avatar, summary } = article;
  // `||` also replaces an empty summary or cover, so the card has the recommendation or the
  // default icon instead.
  return { share, title, url, text: summary || recommendation(user), img: avatar || compact.SHARE_TRANSMIT_ICON };
}
