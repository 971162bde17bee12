import { enumType } from "@/common/enumType";
import { STATUS_HEIGHT } from "@/common/layout";
import type { Selector } from "@/components/ModalSelector/Selector";
import type { ShareAction } from "@/components/ShareSelector/SHARE_ACTIONS";
import { ShareSelector } from "@/components/ShareSelector/ShareSelector";
import { wechatTarget } from "@/components/ShareSelector/wechatTarget";
import { navigation } from "@/navigation/navigation";
import type { Navigator, ScreenToOpen } from "@/navigation/Navigator";
import { store } from "@/store";
import type { CardAction, Registor, ShareChoice } from "./CardAction";

const { MODEL, PUSH } = enumType.showType;

type ShareSheet = (CardAction & { type: "SHOW_SHARE_SHEET" })["data"];

interface ToastView {
  show(text?: string, duration?: number, onClosed?: () => void): void;
}

interface LoadingView {
  showLoading(timeout?: number, onTimeout?: () => void): void;
  hideLoading(): void;
}

/** Functions that create the handlers of requests from cards. Each handler is for one kind of request, such as opening a screen. */
export const registor = {
  navigation: (navigator: Navigator): Registor => ({
    dispatch(action) {
      // The adviser may have opened another screen while the card was still loading data.
      const isLate = !navigator.isInFront();
      if (action.type === "PUSH_MODAL" && !isLate) {
        const { runAfterInteractions = true, sameScreen, ...screen } = action.data;
        if (sameScreen) navigator.clearScreens();
        if (runAfterInteractions) navigation.afterTransition(() => navigator.push(pushed(screen)));
        else navigator.push(pushed(screen));
      }
      if (action.type === "SWITCH_TO_TAB") navigator.switchToTab(action.data);
      if (action.type === "SHOW_MODAL" && !isLate) {
        const { screen, props, style } = action.data;
        navigator.showModal({ screen, style, props: { showType: MODEL, screenName: screen, ...props } });
      }
    },
  }),

  toast: (toast: ToastView, isInFront = () => true): Registor => ({
    dispatch(action) {
      // Messages of a page that the adviser has left are dropped.
      if (!isInFront()) return;
      if (action.type === "SHOW_LOAD_ERROR") toast.show(action.data.msg);
      if (action.type === "SHOW_TOAST") toast.show(action.data.msg, undefined, action.data.callback);
    },
  }),

  loading: (view: LoadingView): Registor => ({
    dispatch(action) {
      if (action.type === "SHOW_LOADING") view.showLoading(action.data.millsecond, action.data.callback);
      if (action.type === "HIDE_LOADING") view.hideLoading();
    },
  }),

  tabbar: (bar: { tabSelected(index: number): void }): Registor => ({
    dispatch(action) {
      if (action.type === "SWITCH_TABBAR") bar.tabSelected(action.data.index ?? 0);
    },
  }),

  share: (sheet: Selector): Registor => ({
    dispatch: (action) => (action.type === "SHOW_SHARE_SHEET" ? chooseShare(sheet, action.data) : undefined),
  }),
};

const pushed = ({ screen, props }: ScreenToOpen): ScreenToOpen => ({
  screen,
  props: { showType: PUSH, screenName: screen, ...props, store },
});

/** Shows the share sheet. Resolves in any case, even if the sheet is cancelled. */
export function chooseShare(sheet: Selector, { shareActions, statusBarHide }: ShareSheet = {}): Promise<ShareChoice> {
  return new Promise((resolve) => {
    const cancel = () => resolve({ success: false });
    const choose = (action: ShareAction) => {
      if (action.type === "cancel") return sheet.cancel();
      const shareType = wechatTarget(action);
      if (!shareType) return undefined;
      resolve({ success: true, shareType });
      return sheet.hide();
    };
    // If another sheet is open, it stays open, and this one isn't shown.
    if (sheet.isShow()) return cancel();
    return sheet.showOnBottom({
      component: <ShareSelector actions={shareActions} onAction={choose} />,
      offset: statusBarHide ? 0 : STATUS_HEIGHT,
      cancelable: true,
      onCancel: cancel,
    });
  });
}
