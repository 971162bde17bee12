import { Component } from "react";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Overlay } from "@/components/Overlay/Overlay";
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

export class ActionSheet extends Component<Props, { isOpen: boolean }> {
  override state = { isOpen: false };

  show(): void {
    this.setState({ isOpen: true });
  }

  #press(index: number | undefined): void {
    // The second of two quick taps finds the sheet on its way out.
    if (!this.state.isOpen) return;
    this.setState({ isOpen: false });
    if (index !== undefined) this.props.onAction(index);
  }

  override render() {
    const { title, options = [], cancelButtonIndex, tintColor } = this.props;
    const button = (text: string, index: number) => (
      <BaseTouchable
        key={index}
        isRow
        className={index === cancelButtonIndex ? styles.cancel : undefined}
        onPress={() => this.#press(index)}
      >
        {text}
      </BaseTouchable>
    );
    return (
      <Overlay isOpen={this.state.isOpen} label={title} onDismiss={() => this.#press(cancelButtonIndex)}>
        <div className={styles.sheet} style={{ color: tintColor }}>
          {title && <h2>{title}</h2>}
          {options.map(button)}
        </div>
      </Overlay>
    );
  }
}
