import { safeParse } from "@/common/safeParse";
import { backgroundPicture } from "@/store/readTemplate";
import type { BackgroundPicture, TemplateComponent } from "@/store/TemplateConfig";

const { record, text, number, list } = safeParse;

export interface CardTitle {
  text?: string;
  /** A picture in the text's place. */
  cover?: string;
  /** What a tab of the card shows. */
  id?: string;
}

export interface AppEntry {
  title: string;
  /** A path below the pages' pictures, like all others here. */
  icon?: string;
  action?: string;
}

export interface CoverEntry {
  cover: string;
  action?: string;
}

/** The settings of any card; each kind reads some. One of the wrong type is missing. */
export interface CardConfig {
  /** The card's name as the description has it, by which its events are told. */
  _name: string;
  title?: CardTitle;
  titles?: CardTitle[];
  /** The look: "template1" and so on. */
  template?: string;
  apps?: AppEntry[];
  covers?: CoverEntry[];
  cover?: string;
  action?: string;
  icon?: string;
  /** A base of its own for the pictures that the card gets from the server. */
  assets?: string;
  placeholder?: string;
  notiBadgeColor?: string;
  shareTitle?: string;
  /** How many records the card shows. */
  count?: number;
  /** The place that the server knows the card's banners by. */
  type?: number;
  iconSize?: number;
  isAdShow: boolean;
  activityContent?: { background?: string; icons?: string[] };
  backgroundImage?: BackgroundPicture;
}

export function cardConfig({ name, config = {} }: TemplateComponent): CardConfig {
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

function cardTitle(value: unknown): CardTitle | undefined {
  const title = record(value);
  return title && { text: text(title.text), cover: text(title.cover), id: text(title.id) };
}

function appEntry(value: unknown): AppEntry | undefined {
  const { title, icon, action } = record(value) ?? {};
  return text(title) === undefined ? undefined : { title: text(title)!, icon: text(icon), action: text(action) };
}

function coverEntry(value: unknown): CoverEntry | undefined {
  const { cover, action } = record(value) ?? {};
  return text(cover) === undefined ? undefined : { cover: text(cover)!, action: text(action) };
}
