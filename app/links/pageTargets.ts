import { asWebAddress } from "@/common/asWebAddress";
import { env } from "@/common/env";
import { asId, asString } from "@/common/outsideValues";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { isPageOf } from "./isPageOf";

/** The data that a web page sends with a request to the app. */
type Sent = Record<string, unknown>;

/** Returns the screen for a file that a page wants to show. */
export function fileTarget({ fileUrl, fileName }: Sent): ScreenToOpen | undefined {
  const uri = asWebAddress(fileUrl);
  return uri ? screenToOpen(screenName.COMPONENTS_PDF, { title: asString(fileName), uri, showWatermark: true }) : undefined;
}

/** Returns the screen for another page that a page wants to open. Only the fields that a page may set are passed on. */
export function pageTarget({ url, isShortVideo, id, title }: Sent): ScreenToOpen | undefined {
  const uri = asWebAddress(url);
  if (!uri) return undefined;
  const source = { uri };
  // The screen for short videos has no header, so only the platform's pages may open in it: any other page could
  // imitate the app and ask for the password. The pages for customers may not either, because their short links can
  // lead to uploaded pages.
  if (isShortVideo === true && isPageOf(env.kro.baseService, uri))
    return screenToOpen(screenName.SHORT_VIDEO_DETAIL, { source, id: asId(id) });
  return screenToOpen(screenName.H5SCREEN, { source, title: asString(title) });
}
