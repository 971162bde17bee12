/*
 * Turns the description of one page section into its card components and an optional background
 * picture. Page and address prefix come from one choice: the enterprise's own section if there is
 * one, otherwise the built-in template.
 */
import type { Subscription } from "@/cards/subscription/subscription";
import type { SignedIn } from "@/common/User";
import { ConfigManager } from "@/store/pageDescription";
import type { BackgroundPicture, PageSection } from "@/store/TemplateConfig";
import { cardPage } from "../engine/CardPage";
import { buildScreenComps } from "./buildScreenComps";
import { defaultTemplate } from "./defaultTemplate";
import type { ScreenComps } from "./ScreenComps";

export interface LoadedPage extends ScreenComps {
  backgroundImage?: BackgroundPicture;
}

/** Makes the cards of a page that the enterprise describes, or of the built-in one, which has its own pictures. */
export async function loadPage(section: PageSection, context: SignedIn, subscription: Subscription): Promise<LoadedPage> {
  const { constant, screen } = await ConfigManager.getConfig();
  const own = screen[section];
  const page = own ?? defaultTemplate.screen[section];
  // The prefix must belong to the chosen page, because it goes in front of the picture's path and
  // is also passed to the cards.
  const { assets } = (own ? constant : defaultTemplate.constant).urlPrefix;
  const { uri, ...size } = page.extra?.backgroundImage ?? {};
  return {
    ...buildScreenComps(page, cardPage(context, subscription, assets)),
    backgroundImage: uri ? { ...size, uri: assets + uri } : undefined,
  };
}
