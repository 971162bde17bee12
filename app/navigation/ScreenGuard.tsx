import { Component, type ReactNode } from "react";
import { hotUpdate } from "@/native/build/hotUpdate";
import { getCloseCommand } from "./getCloseCommand";
import type { OpenScreen } from "./navigationState";
import { navigationStore } from "./NavigationStore";

interface Props {
  screen: OpenScreen;
  children: ReactNode;
}

/**
 * The error boundary of a screen. Shows a message with a button that closes the screen, or renders it again if it can't be
 * closed.
 */
export class ScreenGuard extends Component<Props, { crashed: boolean }> {
  override state = { crashed: false };

  static getDerivedStateFromError() {
    return { crashed: true };
  }

  override componentDidCatch() {
    // The listeners of a crashed screen must not receive the back key.
    navigationStore.removeScreen(this.props.screen.id);
    // A newer build may fix the error. The crashed screen may be the one that usually looks for new builds, so look for one here.
    void hotUpdate.sync({ isInUse: true });
  }

  readonly #leave = () => {
    if (!navigationStore.close(this.props.screen)) this.setState({ crashed: false });
  };

  override render() {
    if (!this.state.crashed) return this.props.children;
    return (
      <div className="crashed" role="alert">
        <p>页面出错了</p>
        <button type="button" onClick={this.#leave}>
          {getCloseCommand(navigationStore.getState(), this.props.screen) ? "返回" : "重试"}
        </button>
      </div>
    );
  }
}
