import type { ShareAction } from "@/components/ShareSelector/SHARE_ACTIONS";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { NavigatorStyle, ScreenToOpen } from "@/navigation/Navigator";

interface PushModal extends ScreenToOpen {
  /** Waits until no screen is moving any more. True by default. */
  runAfterInteractions?: boolean;
  /** Closes all screens except the first one before the new screen opens. */
  sameScreen?: boolean;
}

interface ShowModal extends ScreenToOpen {
  style?: NavigatorStyle;
}

interface ShareSheet {
  /** The entries of the sheet. By default `SHARE_ACTIONS`. */
  shareActions?: ShareAction[];
  /** Set if the screen also covers the area of the status bar. On all other screens, the sheet is moved up by the height of this bar. */
  statusBarHide?: boolean;
}

/** A request of a card to the page that shows it. */
export type CardAction =
  | { type: "PUSH_MODAL"; data: PushModal }
  | { type: "SHOW_MODAL"; data: ShowModal }
  | { type: "SWITCH_TO_TAB"; data: number }
  | { type: "SWITCH_TABBAR"; data: { index?: number } }
  | { type: "SHOW_TOAST"; data: { msg?: string; callback?: () => void } }
  /** Shows why a card's data couldn't be loaded, unless the adviser has opened another screen. */
  | { type: "SHOW_LOAD_ERROR"; data: { msg: string } }
  | { type: "SHOW_LOADING"; data: { millsecond?: number; callback?: () => void } }
  | { type: "HIDE_LOADING" }
  | { type: "SHOW_SHARE_SHEET"; data: ShareSheet };

/** The adviser's choice in the share sheet. */
export type ShareChoice = { success: true; shareType: WechatTarget } | { success: false };

/** Handles the requests that it knows, and ignores all others. Only a request for the share sheet has a reply. */
export interface Registor {
  dispatch(action: CardAction): Promise<ShareChoice> | void;
}
