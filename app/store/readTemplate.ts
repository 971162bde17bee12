import type { AllOf } from "@/common/AllOf";
import { buildConfig } from "@/common/buildConfig";
import { safeParse } from "@/common/safeParse";
import type {
  Advertisement,
  BackgroundPicture,
  LoginConfig,
  TabbarConfig,
  TabbarEntry,
  TemplateComponent,
  TemplateConfig,
  TemplateScreen,
} from "./TemplateConfig";

const { record, text, number, list } = safeParse;

/** Reads the valid parts of a configuration. Invalid pages are left out, and invalid cards are skipped. */
export function readTemplate(value: unknown): AllOf<TemplateConfig> {
  const { constant, screen, tabbar } = record(value) ?? {};
  const { home, service, studio, college, apps, ad, login } = record(screen) ?? {};
  const assets = text(record(record(constant)?.urlPrefix)?.assets);
  return {
    constant: { urlPrefix: { assets: assets ?? buildConfig.builtInPages.assets } },
    screen: {
      home: page(home),
      service: page(service),
      studio: page(studio),
      college: page(college),
      apps: page(apps),
      ad: advertisement(ad),
      login: { config: loginConfig(record(login)?.config) },
    } satisfies AllOf<TemplateConfig["screen"]>,
    tabbar: tabs(tabbar),
  };
}

function page(value: unknown): AllOf<TemplateScreen> | undefined {
  const { components, extra } = record(value) ?? {};
  const cards = list(components, card);
  return cards && { components: cards, extra: { backgroundImage: backgroundPicture(record(extra)?.backgroundImage) } };
}

function card(value: unknown): TemplateComponent | undefined {
  const { name, config = {} } = record(value) ?? {};
  const [kind, settings] = [text(name), record(config ?? {})];
  return kind !== undefined && settings ? { name: kind, config: settings } : undefined;
}

export function backgroundPicture(value: unknown): AllOf<BackgroundPicture> | undefined {
  const { uri, designWidth, designHeight } = record(value) ?? {};
  return text(uri) ? { uri: text(uri), designWidth: number(designWidth), designHeight: number(designHeight) } : undefined;
}

function advertisement(value: unknown): AllOf<Advertisement> | undefined {
  const { cover, duration, action } = record(value) ?? {};
  return text(cover) ? { cover: text(cover)!, duration: number(duration), action: text(action) } : undefined;
}

const loginConfig = (value: unknown): AllOf<LoginConfig> | undefined => record(value) && { template: text(record(value)?.template) };

function tabs(value: unknown): AllOf<TabbarConfig> | undefined {
  const bar = record(value);
  const entries = list(bar?.list, tab);
  return entries && { iconSize: number(bar?.iconSize), list: entries };
}

function tab(value: unknown): TabbarEntry | undefined {
  const { action, text: label, icon, selectIcon, sort, visible } = record(value) ?? {};
  const link = text(action);
  if (link === undefined) return undefined;
  return {
    action: link,
    text: text(label) ?? "",
    icon: text(icon) ?? "",
    selectIcon: text(selectIcon) ?? "",
    sort: number(sort) ?? 0,
    visible: Boolean(visible),
  };
}
