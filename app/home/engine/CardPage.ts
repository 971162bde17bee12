import type { CardAction, ShareChoice } from "@/cards/subscription/CardAction";
import { type RunWithLoading, createRunWithLoading } from "@/cards/subscription/createRunWithLoading";
import type { Subscription } from "@/cards/subscription/subscription";
import type { ScreenName } from "@/common/screenName";
import type { SignedIn } from "@/common/User";
import { act, type LinkParams } from "@/links/act";
import { navigation } from "@/navigation/navigation";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { OpeningProps, OpensAlone } from "@/navigation/screenToOpen";

/** The functions that a page offers its cards. All cards get the same object. */
export interface CardPage {
  /** The signed-in adviser. */
  readonly context: SignedIn;
  /** Returns the address of a configured picture, or undefined if there is no path. */
  pictureAt(path: string | undefined): string | undefined;
  pushModal<Name extends ScreenName>(screen: OpensAlone<Name>): void;
  pushModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>): void;
  showModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>): void;
  showToast(msg?: string, callback?: () => void): void;
  /** Shows why a card's data couldn't be loaded, but only while the page is in front. */
  showErrorToast(msg: string | undefined): void;
  showLoading(): void;
  hideLoading(): void;
  showShareSheet(): Promise<ShareChoice>;
  /** Opens the screen for a record, if there is one. */
  openTarget(target: ScreenToOpen | undefined): void;
  /** Opens a link from the configuration, or one that the app has created itself. */
  open(link: string | undefined, params?: LinkParams): void;
  runWithLoading: RunWithLoading;
}

export function cardPage(context: SignedIn, { dispatch }: Subscription, assets: string): CardPage {
  const send = (action: CardAction) => void dispatch(action);
  const showToast = (msg?: string, callback?: () => void) => send({ type: "SHOW_TOAST", data: { msg, callback } });
  const showLoading = () => send({ type: "SHOW_LOADING", data: {} });
  const hideLoading = () => send({ type: "HIDE_LOADING" });
  const runWithLoading = createRunWithLoading((work) => {
    showLoading();
    return work().finally(hideLoading);
  });

  return {
    context,
    pictureAt: (path) => (path ? assets + path : undefined),
    pushModal: (screen: ScreenName, props?: object) => send({ type: "PUSH_MODAL", data: { screen, props } }),
    showModal: (screen: ScreenName, props: object) => send({ type: "SHOW_MODAL", data: { screen, props } }),
    showToast,
    showErrorToast: (msg) => msg && send({ type: "SHOW_LOAD_ERROR", data: { msg } }),
    showLoading,
    hideLoading,
    async showShareSheet() {
      const [choice = { success: false } as const] = await dispatch({ type: "SHOW_SHARE_SHEET", data: {} });
      return choice;
    },
    openTarget: (target) => target && send({ type: "PUSH_MODAL", data: target }),
    open(link, params) {
      if (!link) return;
      const pushModal = (data: ScreenToOpen) => send({ type: "PUSH_MODAL", data });
      const selectTab = (index: number) => send({ type: "SWITCH_TABBAR", data: { index } });
      // An open modal would cover the selected tab, and must not be closed, because it may be a form. The tab's screen opens
      // above it instead.
      const switchTab = navigation.isModalOpen() ? undefined : selectTab;
      void runWithLoading(() => act({ action: link, pushModal, switchTab, showToast, params: { context, ...params } }));
    },
    runWithLoading,
  };
}
