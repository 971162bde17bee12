import type { Subscription } from "@/cards/subscription/subscription";
import type { SignedIn } from "@/common/User";
import type { BackgroundPicture, PageSection, TemplateConfig } from "@/store/TemplateConfig";
import { cardPage } from "../engine/CardPage";
import { buildScreenComps } from "./buildScreenComps";
import type { ScreenComps } from "./buildScreenComps";
import { defaultTemplate } from "./defaultTemplate";

export interface PageCards extends ScreenComps {
  backgroundImage?: BackgroundPicture;
}

/** Creates the cards of the page that the enterprise has configured, or of the built-in page, which has its own pictures. */
export function createPage(
  { constant, screen }: TemplateConfig,
  section: PageSection,
  context: SignedIn,
  subscription: Subscription,
): PageCards {
  const own = screen[section];
  const page = own ?? defaultTemplate.screen[section];
  const { assets } = (own ? constant : defaultTemplate.constant).urlPrefix;
  const { uri, ...size } = page.extra?.backgroundImage ?? {};
  return {
    ...buildScreenComps(page, cardPage(context, subscription, assets)),
    backgroundImage: uri ? { ...size, uri: assets + uri } : undefined,
  };
}
