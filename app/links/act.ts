import type { MaybeSignedIn } from "@/common/User";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { LinkRefusal } from "./ActionRoute";
import { decodeAction } from "./decodeAction";

/** The opener's parameters: the signed-in adviser, and others for the screen, such as its `title`. */
export interface LinkParams {
  context?: MaybeSignedIn;
  data?: Record<string, unknown>;
  title?: string;
  [extra: string]: unknown;
}

/** The target of a link: a tab of the main screen, another screen, or the reason why it can't be opened. */
export type LinkTarget = { tab: number } | { screen: ScreenToOpen } | { refusal: string };

/** Returns undefined if the link has no target. */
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
  /** Selects a tab. If this function is missing, or the enterprise doesn't have the tab, the tab's screen opens above the current one. */
  switchTab?: (index: number) => void;
  showToast?: (msg: string) => void;
  params?: LinkParams;
}

/** Opens the target of a link. Returns whether anything was opened. */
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
