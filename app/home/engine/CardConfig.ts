import type { AllOf } from "@/common/AllOf";
import { asList, asNumber, asRecord, asString } from "@/common/outsideValues";
import { backgroundPicture } from "@/store/readTemplate";
import type { BackgroundPicture, TemplateComponent } from "@/store/TemplateConfig";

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
  const activity = asRecord(config.activityContent);
  return {
    _name: name,
    title: cardTitle(config.title),
    titles: asList(config.titles, cardTitle),
    template: asString(config.template),
    apps: asList(config.apps, appEntry),
    covers: asList(config.covers, coverEntry),
    cover: asString(config.cover),
    action: asString(config.action),
    icon: asString(config.icon),
    assets: asString(config.assets),
    placeholder: asString(config.placeholder),
    notiBadgeColor: asString(config.notiBadgeColor),
    shareTitle: asString(config.shareTitle),
    count: asNumber(config.count),
    type: asNumber(config.type),
    iconSize: asNumber(config.iconSize),
    isAdShow: config.isAdShow === true,
    activityContent: activity && {
      background: asString(activity.background),
      icons: asList(activity.icons, (icon) => asString(icon) ?? ""),
    },
    backgroundImage: backgroundPicture(config.backgroundImage),
  };
}

function cardTitle(value: unknown): AllOf<CardTitle> | undefined {
  const title = asRecord(value);
  return title && { text: asString(title.text), cover: asString(title.cover), id: asString(title.id) };
}

function appEntry(value: unknown): AllOf<AppEntry> | undefined {
  const { title, icon, action } = asRecord(value) ?? {};
  return asString(title) === undefined ? undefined : { title: asString(title)!, icon: asString(icon), action: asString(action) };
}

function coverEntry(value: unknown): AllOf<CoverEntry> | undefined {
  const { cover, action } = asRecord(value) ?? {};
  return asString(cover) === undefined ? undefined : { cover: asString(cover)!, action: asString(action) };
}
