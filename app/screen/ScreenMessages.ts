import type { CSSProperties } from "react";
import { failureText } from "@/common/failureText";
import type { LoadingView } from "@/components/LoadingView/LoadingView";
import { alert, type AlertButton } from "@/native/dialogs/alert";
import type { ActionSheet, ActionSheetContent } from "./ActionSheet/ActionSheet";
import { ScreenNavigation } from "./ScreenNavigation";
import type { ScreenState } from "./ScreenOptions";
import { Loading } from "./services/Loading";
import { Toasts } from "./services/Toasts";

/** Gives every screen toasts, alerts, questions and the loading view. */
export abstract class ScreenMessages<Params, State> extends ScreenNavigation<Params, State> {
  readonly toast = new Toasts(this, this.lifetime);
  loadingView: LoadingView | null = null;
  actionSheet: ActionSheet | null = null;
  readonly #loading = new Loading(this);

  /** A ref callback. It is a field, because React would call a new function again at every render. */
  readonly handleLoadingViewLoad = (view: LoadingView | null): void => this.#loading.attach(view);

  /** `setState` for the fields that every screen has. The fields that subclasses add aren't known here. */
  protected setBaseState(fields: Partial<ScreenState>, done?: () => void): void {
    this.setState(fields as Pick<ScreenState & State, keyof ScreenState>, done);
  }

  /** Calls `onClosed` after the toast's duration, unless the screen has closed by then. */
  showToast(text?: string, onClosed?: () => void): void {
    this.toast.show(text, undefined, onClosed);
  }

  /** Closes the screen immediately. The toast stays visible on the screen below it. */
  backWithToast(text?: string): void {
    this.showToast(text);
    this.back();
  }

  /** The style applies to all later toasts of the screen, too. */
  showToastWithProps(text: string, { textStyle }: { textStyle?: CSSProperties }): void {
    this.setBaseState({ textStyle }, () => this.showToast(text));
  }

  /** With `hasChoice` there are two buttons, and 确定 calls `onConfirm`. Otherwise `onConfirm` is never called. */
  showAlert(title: string, onConfirm?: () => void, hasChoice = false): void {
    const choices: AlertButton[] = [
      { text: "取消", style: "cancel" },
      { text: "确定", onPress: onConfirm },
    ];
    this.#alert(title, hasChoice ? choices : undefined);
  }

  showAlertOnlyOK(title: string, button = "确定"): void {
    this.#alert(title, [{ text: button }]);
  }

  /** Asks before an action that can't be undone. Returns whether the adviser agrees. */
  confirm(question: string): Promise<boolean> {
    return new Promise((resolve) => {
      const choices: AlertButton[] = [
        { text: "取消", style: "cancel", onPress: () => resolve(false) },
        { text: "确定", onPress: () => resolve(true) },
      ];
      this.#alert(question, choices);
    });
  }

  /** The alert closes with the screen. It doesn't show after a sign-out, because the next adviser must not see it. */
  #alert(title: string, buttons?: AlertButton[]): void {
    const { navigator } = this.props;
    if (!navigator?.isRootReplaced()) this.onUnmount(alert(failureText(title), "", buttons, { isAboveLock: navigator?.isInFront() }));
  }

  /** Shows a sheet with a button for each choice, and one that only closes it. Example: `{ title, choices: [{ name: "拍照", onPress }] }`. */
  showActionSheet(content: ActionSheetContent): void {
    this.actionSheet?.show(content);
  }

  showLoading(timeout?: number, onTimeout?: () => void): void {
    this.#loading.show(timeout, onTimeout);
  }

  hideLoading(): void {
    this.#loading.hide();
  }

  /** Shows the loading view until the work has ended. */
  withLoadingView<Result>(work: () => Promise<Result>): Promise<Result> {
    return this.#loading.showDuring(work);
  }
}
