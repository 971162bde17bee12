import { screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import { educationTarget } from "@/links/educationTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { HeadlineBanner } from "@/net/records/Headline";

/**
 * Returns the screen that an advertisement opens: a web page, an education topic, or a course of a topic. Returns undefined
 * if the advertisement has no target.
 */
export function bannerTarget({ href, contentFirstId, contentSecondId }: HeadlineBanner): ScreenToOpen | undefined {
  const uri = asWebAddress(href);
  if (uri) return screenToOpen(screenName.H5SCREEN, { source: { uri }, title: "" });
  if (contentSecondId) return educationTarget({ id: contentSecondId, topicId: contentFirstId }, true);
  return educationTarget({ id: contentFirstId, type: "TOPIC" }, true);
}
