import { Component, type ReactNode } from "react";
import type { Selector, SelectorContent, SelectorProps } from "@/screen/overlays";

type Place = "end" | "start" | "center";

interface State {
  component?: ReactNode;
  place: Place;
  cancelable: boolean;
}

/** The sheet without its slide, until it is built in full. */
export class ModalSelector extends Component<Omit<SelectorProps, "ref">, State> implements Selector {
  override state: State = { place: "end", cancelable: false };

  showOnBottom(content: SelectorContent): void {
    this.#show(content, "end");
  }

  showOnTop(content: SelectorContent): void {
    this.#show(content, "start");
  }

  showOnCenter(content: SelectorContent): void {
    this.#show(content, "center");
  }

  #show({ component, cancelable = false }: SelectorContent, place: Place): void {
    if (!this.isShow() && component) this.setState({ component, place, cancelable });
  }

  hide(callback?: () => void): void {
    if (this.isShow()) this.setState({ component: undefined }, callback);
  }

  cancel(callback?: () => void): void {
    if (!this.isShow() || !this.state.cancelable) return;
    this.props.onCancel?.();
    this.hide(callback);
  }

  refreshComponent(component: ReactNode): void {
    if (this.isShow()) this.setState({ component });
  }

  isShow(): boolean {
    return this.state.component !== undefined;
  }

  override render() {
    const { maskOpacity, disabledTouchCancle } = this.props;
    const { component, place } = this.state;
    if (!component) return null;
    return (
      <div style={{ position: "fixed", inset: 0, display: "grid", alignItems: place }}>
        <div
          style={{ position: "absolute", inset: 0, background: `rgb(0 0 0 / ${maskOpacity})` }}
          onClick={() => !disabledTouchCancle && this.cancel()}
          aria-hidden
        />
        <div style={{ position: "relative" }}>{component}</div>
      </div>
    );
  }
}
