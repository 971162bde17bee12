import { screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import { educationTarget } from "@/links/educationTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { HeadlineBanner } from "@/net/records/Headline";

/** Where an advertisement leads: to a page of the web, to a part of an education topic, or to the topic. Nothing where it doesn't say. */
export function bannerTarget({ href, contentFirstId, contentSecondId }: HeadlineBanner): ScreenToOpen | undefined {
  const uri = asWebAddress(href);
  if (uri) return screenToOpen(screenName.H5SCREEN, { source: { uri }, title: "" });
  if (contentSecondId) return educationTarget({ id: contentSecondId, topicId: contentFirstId }, true);
  return educationTarget({ id: contentFirstId, type: "TOPIC" }, true);
}
