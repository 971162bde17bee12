import { Component, type ReactNode } from "react";
import { hotUpdate } from "@/native/build/hotUpdate";
import type { OpenScreen } from "./navigationState";
import { navigationStore } from "./NavigationStore";
import { wayOut } from "./wayOut";

interface Props {
  screen: OpenScreen;
  children: ReactNode;
}

/** Keeps a crash within its screen, and offers the way back or, on a root, another try. */
export class ScreenGuard extends Component<Props, { crashed: boolean }> {
  override state = { crashed: false };

  static getDerivedStateFromError() {
    return { crashed: true };
  }

  override componentDidCatch() {
    // The back key must not reach what is left of the screen.
    navigationStore.removeScreen(this.props.screen.id);
    // A newer build may mend it, and the screen that looks for one may be this.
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
          {wayOut(navigationStore.getState(), this.props.screen) ? "返回" : "重试"}
        </button>
      </div>
    );
  }
}
