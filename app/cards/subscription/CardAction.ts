import type { ShareAction } from "@/components/ShareSelector/ShareAction";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { NavigatorStyle, ScreenToOpen } from "@/navigation/Navigator";

interface PushModal extends ScreenToOpen {
  /** Waits until no screen moves any more, unless it is false. */
  runAfterInteractions?: boolean;
  /** Takes the place of all screens above the first. */
  sameScreen?: boolean;
}

interface ShowModal extends ScreenToOpen {
  style?: NavigatorStyle;
}

interface ShareSheet {
  /** The usual entries where it is missing. */
  shareActions?: ShareAction[];
  /** The screen begins at the phone's upper edge. */
  statusBarHide?: boolean;
}

/** What a card asks of the page that shows it. */
export type CardAction =
  | { type: "PUSH_MODAL"; data: PushModal }
  | { type: "SHOW_MODAL"; data: ShowModal }
  | { type: "SWITCH_TO_TAB"; data: number }
  | { type: "SWITCH_TABBAR"; data: { index?: number } }
  | { type: "SHOW_TOAST"; data: { msg?: string; callback?: () => void } }
  /** Says why a card's data couldn't be loaded, unless the adviser has gone on to another screen. */
  | { type: "SHOW_LOAD_ERROR"; data: { msg: string } }
  | { type: "SHOW_LOADING"; data: { millsecond?: number; callback?: () => void } }
  | { type: "HIDE_LOADING" }
  | { type: "SHOW_SHARE_SHEET"; data: ShareSheet };

/** How the share sheet was left. */
export type ShareChoice = { success: true; shareType: WechatTarget } | { success: false };

/** Takes the requests that it knows and answers those that have an answer; it ignores all others. */
export interface Registor {
  dispatch(action: CardAction): Promise<ShareChoice> | void;
}
