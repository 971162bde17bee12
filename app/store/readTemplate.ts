/*
 * Turns an untyped configuration into a `TemplateConfig` by checking each value on the way down.
 * `readTemplate` takes the object apart and hands each section to a reader of its own, which
 * returns undefined if the part that it can't do without is missing. Where a level is missing, `??
 * {}` or `?.` stands in, so the fields below it come out undefined instead of raising an
 * exception.
 */
import type { AllOf } from "@/common/AllOf";
import { buildConfig } from "@/common/buildConfig";
import { asList, asNumber, asRecord, asString } from "@/common/outsideValues";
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

/** Reads the valid parts of a configuration. Invalid pages are left out, and invalid cards are skipped. */
export function readTemplate(value: unknown): AllOf<TemplateConfig> {
  const { constant, screen, tabbar } = asRecord(value) ?? {};
  const { home, service, studio, college, apps, ad, login } = asRecord(screen) ?? {};
  const assets = asString(asRecord(asRecord(constant)?.urlPrefix)?.assets);
  return {
    constant: { urlPrefix: { assets: assets ?? buildConfig.builtInPages.assets } },
    screen: {
      home: page(home),
      service: page(service),
      studio: page(studio),
      college: page(college),
      apps: page(apps),
      ad: advertisement(ad),
      login: { config: loginConfig(asRecord(login)?.config) },
    } satisfies AllOf<TemplateConfig["screen"]>,
    tabbar: tabs(tabbar),
  };
}

function page(value: unknown): AllOf<TemplateScreen> | undefined {
  const { components, extra } = asRecord(value) ?? {};
  // Without a list of components there is no page, whatever `extra` holds.
  const cards = asList(components, card);
  return cards && { components: cards, extra: { backgroundImage: backgroundPicture(asRecord(extra)?.backgroundImage) } };
}

function card(value: unknown): TemplateComponent | undefined {
  const { name, config = {} } = asRecord(value) ?? {};
  // The default above covers only a missing `config`, and `?? {}` does the same for null. Either
  // way the card is kept with empty settings, while a `config` such as "x" leaves `settings`
  // undefined and drops the card.
  const [kind, settings] = [asString(name), asRecord(config ?? {})];
  return kind !== undefined && settings ? { name: kind, config: settings } : undefined;
}

export function backgroundPicture(value: unknown): AllOf<BackgroundPicture> | undefined {
  const { uri, designWidth, designHeight } = asRecord(value) ?? {};
  // An empty address counts as none. The sizes are optional and may be undefined in the result.
  return asString(uri) ? { uri: asString(uri), designWidth: asNumber(designWidth), designHeight: asNumber(designHeight) } : undefined;
}

function advertisement(value: unknown): AllOf<Advertisement> | undefined {
  const { cover, duration, action } = asRecord(value) ?? {};
  return asString(cover) ? { cover: asString(cover)!, duration: asNumber(duration), action: asString(action) } : undefined;
}

const loginConfig = (value: unknown): AllOf<LoginConfig> | undefined =>
  asRecord(value) && { template: asString(asRecord(value)?.template) };

function tabs(value: unknown): AllOf<TabbarConfig> | undefined {
  const bar = asRecord(value);
  const entries = asList(bar?.list, tab);
  return entries && { iconSize: asNumber(bar?.iconSize), list: entries };
}

/**
 * A tab needs only its `action`. For example, `{ action: "a" }` becomes a tab with empty texts,
 * `sort` 0 and `visible` false, so a tab that doesn't mention its visibility is hidden.
 */
function tab(value: unknown): TabbarEntry | undefined {
  const { action, text: label, icon, selectIcon, sort, visible } = asRecord(value) ?? {};
  const link = asString(action);
  if (link === undefined) return undefined;
  return {
    action: link,
    text: asString(label) ?? "",
    icon: asString(icon) ?? "",
    selectIcon: asString(selectIcon) ?? "",
    sort: asNumber(sort) ?? 0,
    visible: Boolean(visible),
  };
}
