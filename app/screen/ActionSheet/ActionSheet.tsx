import { Component, type ReactNode } from "react";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Overlay } from "@/components/Overlay/Overlay";
import styles from "./ActionSheet.module.css";

export interface ActionChoice {
  name: string;
  onPress: () => void;
  /** Marks a choice that can't be undone. */
  isDanger?: boolean;
}

export interface ActionSheetContent {
  title?: string;
  /** Shown before the title, for example the portrait of a customer. */
  picture?: ReactNode;
  choices: readonly ActionChoice[];
  /** The text of the last button, which only closes the sheet. */
  closeText?: string;
}

interface State extends ActionSheetContent {
  isOpen: boolean;
}

/** A sheet with a button for each choice. */
export class ActionSheet extends Component<object, State> {
  override state: State = { isOpen: false, choices: [] };

  show({ title, picture, choices, closeText }: ActionSheetContent): void {
    this.setState({ isOpen: true, title, picture, choices, closeText });
  }

  readonly #close = (): void => this.setState({ isOpen: false });

  #choose({ onPress }: ActionChoice): void {
    // Ignores the second of two quick taps, which may reach the sheet while it closes.
    if (!this.state.isOpen) return;
    this.#close();
    onPress();
  }

  override render() {
    const { isOpen, title, picture, choices, closeText = "完成" } = this.state;
    return (
      <Overlay isOpen={isOpen} label={title} onDismiss={this.#close}>
        <div className={picture ? `${styles.sheet} ${styles.aboutSomebody}` : styles.sheet}>
          {title && (
            <h2>
              {picture}
              {title}
            </h2>
          )}
          {choices.map((choice) => (
            <BaseTouchable
              key={choice.name}
              isRow
              className={choice.isDanger ? styles.danger : undefined}
              onPress={() => this.#choose(choice)}
            >
              {choice.name}
            </BaseTouchable>
          ))}
          <BaseTouchable isRow className={styles.closing} onPress={this.#close}>
            {closeText}
          </BaseTouchable>
        </div>
      </Overlay>
    );
  }
}
