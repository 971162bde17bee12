import { ActionSheet as Sheet } from "antd-mobile";
import { Component } from "react";
import type { Overlay } from "@/components/Overlay";
import styles from "./ActionSheet.module.css";

export interface ActionSheetSettings {
  title?: string;
  /** The texts of the buttons, from top to bottom. */
  options?: string[];
  /** The button that only closes the sheet. */
  cancelButtonIndex?: number;
  tintColor?: string;
}

interface Props extends ActionSheetSettings {
  /** Told the position of the pressed button in `options`, also that of the cancel button. */
  onAction: (index: number) => void;
}

export class ActionSheet extends Component<Props, { isOpen: boolean }> implements Overlay {
  override state = { isOpen: false };

  show(): void {
    this.setState({ isOpen: true });
  }

  isShow(): boolean {
    return this.state.isOpen;
  }

  /** As its cancel button does. */
  cancel(): void {
    this.#press(this.props.cancelButtonIndex);
  }

  #press(index: number | undefined): void {
    // The second of two quick taps finds the sheet on its way out.
    if (!this.state.isOpen) return;
    this.setState({ isOpen: false });
    if (index !== undefined) this.props.onAction(index);
  }

  override render() {
    const { title, options = [], cancelButtonIndex = -1, tintColor } = this.props;
    const actions = options.map((text, key) => ({ key, text })).filter(({ key }) => key !== cancelButtonIndex);
    return (
      <Sheet
        visible={this.state.isOpen}
        getContainer={null}
        popupClassName={styles.sheet}
        popupStyle={{ color: tintColor }}
        extra={title}
        actions={actions}
        cancelText={options[cancelButtonIndex]}
        onAction={({ key }) => this.#press(Number(key))}
        onClose={() => this.cancel()}
      />
    );
  }
}
