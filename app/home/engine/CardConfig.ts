import type { AllOf } from "@/common/AllOf";
import { safeParse } from "@/common/safeParse";
import { backgroundPicture } from "@/store/readTemplate";
import type { BackgroundPicture, TemplateComponent } from "@/store/TemplateConfig";

const { record, text, number, list } = safeParse;

export interface CardTitle {
  text?: string;
  /** A picture that replaces the text. */
  cover?: string;
  /** The tab to which the title belongs. */
  id?: string;
}

export interface AppEntry {
  title: string;
  /** A path relative to the base address of the pictures, like all other picture paths in the configuration. */
  icon?: string;
  action?: string;
}

export interface CoverEntry {
  cover: string;
  action?: string;
}

/** The configuration of a card. Each kind of card uses some of the fields. Values of a wrong type are left out. */
export interface CardConfig {
  /** The card's name in the page's configuration. Tracking events contain this name. */
  _name: string;
  title?: CardTitle;
  titles?: CardTitle[];
  /** The layout, for example "template1". */
  template?: string;
  apps?: AppEntry[];
  covers?: CoverEntry[];
  cover?: string;
  action?: string;
  icon?: string;
  /** The base address for pictures whose paths the card gets from the server. */
  assets?: string;
  placeholder?: string;
  notiBadgeColor?: string;
  shareTitle?: string;
  /** The number of records on the card. */
  count?: number;
  /** The platform's code for the place of the card's banners. */
  type?: number;
  iconSize?: number;
  isAdShow: boolean;
  activityContent?: { background?: string; icons?: string[] };
  backgroundImage?: BackgroundPicture;
}

export function cardConfig({ name, config = {} }: TemplateComponent): AllOf<CardConfig> {
  const activity = record(config.activityContent);
  return {
    _name: name,
    title: cardTitle(config.title),
    titles: list(config.titles, cardTitle),
    template: text(config.template),
    apps: list(config.apps, appEntry),
    covers: list(config.covers, coverEntry),
    cover: text(config.cover),
    action: text(config.action),
    icon: text(config.icon),
    assets: text(config.assets),
    placeholder: text(config.placeholder),
    notiBadgeColor: text(config.notiBadgeColor),
    shareTitle: text(config.shareTitle),
    count: number(config.count),
    type: number(config.type),
    iconSize: number(config.iconSize),
    isAdShow: config.isAdShow === true,
    activityContent: activity && { background: text(activity.background), icons: list(activity.icons, (icon) => text(icon) ?? "") },
    backgroundImage: backgroundPicture(config.backgroundImage),
  };
}

function cardTitle(value: unknown): AllOf<CardTitle> | undefined {
  const title = record(value);
  return title && { text: text(title.text), cover: text(title.cover), id: text(title.id) };
}

function appEntry(value: unknown): AllOf<AppEntry> | undefined {
  const { title, icon, action } = record(value) ?? {};
  return text(title) === undefined ? undefined : { title: text(title)!, icon: text(icon), action: text(action) };
}

function coverEntry(value: unknown): AllOf<CoverEntry> | undefined {
  const { cover, action } = record(value) ?? {};
  return text(cover) === undefined ? undefined : { cover: text(cover)!, action: text(action) };
}
