import { asString } from "@/common/asString";
import { asWebAddress } from "@/common/asWebAddress";
import { env } from "@/common/env";
import { safeParse } from "@/common/safeParse";
import { screenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { isPageOf } from "./isPageOf";

/** What a web page sends along when it asks the app for something. */
type Sent = Record<string, unknown>;

/** A file that a page wants shown. */
export function fileTarget({ fileUrl, fileName }: Sent): ScreenToOpen | undefined {
  const uri = asWebAddress(fileUrl);
  return uri ? screenToOpen(screenName.COMPONENTS_PDF, { title: asString(fileName), uri, showWatermark: true }) : undefined;
}

/** Another page that it wants opened. Of what comes along, only what a page may decide reaches the next screen. */
export function pageTarget({ url, isShortVideo, id, title }: Sent): ScreenToOpen | undefined {
  const uri = asWebAddress(url);
  if (!uri) return undefined;
  const source = { uri };
  // Without a title bar it could pass for a screen of the app's, and ask for the password. The pages for customers also lead
  // on to what somebody has uploaded, by their short links for one.
  if (isShortVideo === true && isPageOf(env.kro.baseService, uri))
    return screenToOpen(screenName.SHORT_VIDEO_DETAIL, { source, id: safeParse.id(id) });
  return screenToOpen(screenName.H5SCREEN, { source, title: asString(title) });
}
