import { enumType, image, screenName } from "@/common";
import { hasInsurances } from "@/common/env";
import type { SignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { HomeIndex } from "@/net/calls/configuration";
import { insurancePage } from "@/net/links";

export interface MenuEntry {
  title: string;
  source: string;
  /** Missing for the entry that only fills the last row. */
  target?: ScreenToOpen;
}

const { WX_CIRCLE_HELPER, POSTER, OWNER_CONTENT } = enumType.homeTabType;

/** Two rows of four. If there are more entries, the last one is kept, and the ones directly before it are left out. */
const MAX_ENTRIES = 8;
/** The numbers of entries that would leave a gap at the end of the second row. */
const COUNTS_WITH_GAP = [6, 7];

/**
 * Returns the entries that the enterprise has chosen, then those that all enterprises have. Adds another one if the last
 * row would have a gap.
 */
export function menuEntries({ tabList = [], showIns }: HomeIndex, context: SignedIn): MenuEntry[] {
  const own: Readonly<Record<number, MenuEntry>> = {
    [WX_CIRCLE_HELPER]: entry("朋友圈助手", image.discovery.wxCircleHelper, screenToOpen(screenName.LEADS_HELPER_WX)),
    [POSTER]: entry("精品海报", image.discovery.poster, screenToOpen(screenName.LEADS_POSTER, { context })),
    [OWNER_CONTENT]: entry("转发助手", image.discovery.shareHelper, screenToOpen(screenName.LEADS_HELPER_TRANSMIT)),
  };
  const fixed = [
    entry("实时资讯", image.discovery.content, screenToOpen(screenName.DISCOVERY_CONTENT_LIST, context)),
    entry("精选活动", image.discovery.activity, screenToOpen(screenName.DISCOVERY_ACTIVITY_LIST, context)),
    entry("营销主页", image.discovery.marketing, screenToOpen(screenName.LEADS_CARD, context)),
    entry("营销线索", image.discovery.marketClue, screenToOpen(screenName.LEADS_TRACK_LIST)),
  ];
  const all = [...tabList.flatMap((type) => own[type] ?? []), ...fixed];
  const entries = all.length > MAX_ENTRIES ? [...all.slice(0, MAX_ENTRIES - 1), ...all.slice(-1)] : all;
  if (showIns && hasInsurances()) {
    const uri = insurancePage("/insurance", { token: context.token });
    const helper = entry("保险助手", image.discovery.insuranceHelper, screenToOpen(screenName.INSURANCE_HELPER, { context, uri }));
    entries.splice(-fixed.length, 0, helper);
  }
  return COUNTS_WITH_GAP.includes(entries.length) ? [...entries, entry("敬请期待", image.discovery.comingSoon)] : entries;
}

const entry = (title: string, source: string, target?: ScreenToOpen): MenuEntry => ({ title, source, target });
