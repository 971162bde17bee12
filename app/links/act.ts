import type { MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { LinkRefusal } from "./ActionRoute";
import { decodeAction } from "./decodeAction";

/** What an opener hands over: who is signed in, and extras for the screen, such as its `title`. */
export interface LinkParams {
  context?: MaybeSignedIn;
  data?: Record<string, unknown>;
  title?: string;
  [extra: string]: unknown;
}

/** What a link leads to: one of the main screen's tabs, a screen, or a word about why not. */
export type LinkTarget = { tab: number } | { screen: ScreenToOpen } | { refusal: string };

/** Nothing for a link that leads nowhere. */
export async function targetOf(link: string, params: LinkParams = {}, canSwitchTab = false): Promise<LinkTarget | undefined> {
  const { screen, index, subscribe, data } = decodeAction(link);
  if (canSwitchTab && index !== undefined) return { tab: index };
  if (!screen) return undefined;
  const own = Object.keys(data).length > 0 ? data : (params.data ?? {});
  const props = await subscribe?.({ ...params, data: own });
  return props instanceof LinkRefusal ? { refusal: props.msg } : { screen: { screen, props: { ...props } } };
}

interface Opener {
  action: string;
  pushModal: (screen: ScreenToOpen) => void;
  /** Without it, and for a tab that the enterprise doesn't have, the tab's screen opens above the present one. */
  switchTab?: (index: number) => void;
  showToast?: (msg: string) => void;
  params?: LinkParams;
}

/** Opens what a link leads to. Answers whether anything opened. */
export async function act({ action, pushModal, switchTab, showToast, params }: Opener): Promise<boolean> {
  const target = await targetOf(action, params, switchTab !== undefined);
  if (!target) return false;
  if ("refusal" in target) {
    if (target.refusal) showToast?.(target.refusal);
    return false;
  }
  if ("tab" in target) switchTab?.(target.tab);
  else pushModal(target.screen);
  return true;
}
