import type { CSSProperties } from "react";
import { compact } from "@/common/compact";
import { style } from "@/common/style";
import { theme } from "@/common/theme";
import { wholeNumberIn, type KeyboardType } from "@/components/baseControls/keyboards";
import type { ValidSettings } from "@/components/baseControls/ValidSettings";
import { Button } from "@/components/Button/Button";
import { Card } from "@/components/Card/Card";
import type { CardForm } from "@/components/Card/CardForm";
import { HMiniSpaceing, HSpaceing } from "@/components/Divider/spacers";
import { Screen } from "../Screen";

export interface EditorParams {
  title?: string;
  /** The initial text. */
  value?: string | number | null;
  placeholder?: string;
  /** Shows a text area instead of a single line. */
  enableMultiline?: boolean;
  /** Allows an empty text. */
  blankable?: boolean;
  /** With "integer", `onChangeValue` gets a number, or "" if the field is empty. */
  keyboardType?: KeyboardType;
  /** The `autocomplete` attribute of the field, such as "email". */
  autoComplete?: string;
  /** The limit of a single line. A text area has a limit of its own. */
  maxLength?: number;
  valid?: ValidSettings;
  /** The label and look of a single-line field. */
  style?: { showLeft?: boolean; name?: string; valueStyle?: CSSProperties };
  /** A hint below the field. */
  toast?: string;
  toastStyle?: CSSProperties;
  onChangeValue: (value: string | number) => void;
  /** After the save, closes all screens above the root, not only this one. */
  backToRoot?: boolean;
}

const MAX_TEXT_LENGTH = 200;

/** Edits one value and passes it to `onChangeValue`. */
export class Editor extends Screen<EditorParams, { value: string }> {
  #card: CardForm | null = null;

  constructor(props: Editor["props"]) {
    super(props);
    const value = String(props.value ?? "");
    this.state = { ...this.state, value: props.keyboardType === "integer" ? wholeNumberIn(value) : value };
  }

  /** Empty, because the base's method listens for links from outside, which would open over the text being typed. */
  override componentDidMount(): void {}

  readonly #change = (value: string): void => this.setState({ value });

  readonly #save = this.submitOnce(async () => {
    if (this.#card?.valid() === false) return false;
    const { keyboardType, onChangeValue, backToRoot } = this.props;
    const { value } = this.state;
    onChangeValue(keyboardType === "integer" && value ? Number(value) : value);
    if (backToRoot) this.backToRoot();
    else this.back();
    return true;
  });

  #renderText() {
    const { value } = this.state;
    const editor = { value, placeholder: this.props.placeholder, fontSize: theme.fontSize.main, height: 170, visibleWordCount: true };
    return <Card type="textarea" maxLength={MAX_TEXT_LENGTH} data={editor} onChangeText={this.#change} />;
  }

  #renderLine() {
    const { placeholder, keyboardType, autoComplete, maxLength, valid, style: look } = this.props;
    const row = {
      ...look,
      ref: "name",
      type: "input",
      value: this.state.value,
      placeholder,
      keyboardType,
      autoComplete,
      maxLength,
      valid,
      onChangeText: this.#change,
    } as const;
    return <Card ref={(card) => void (this.#card = card)} type="setting" data={{ data: [row] }} />;
  }

  override renderBody() {
    const { enableMultiline, blankable = false, toast, toastStyle } = this.props;
    return (
      <>
        {HSpaceing}
        {enableMultiline ? this.#renderText() : this.#renderLine()}
        {HMiniSpaceing}
        {toast && <div style={{ ...style.hint, margin: `0 ${compact.screen.space.default}px`, ...toastStyle }}>{toast}</div>}
        {HSpaceing}
        <Button enable={blankable || this.state.value !== ""} onPress={this.#save}>
          完成
        </Button>
      </>
    );
  }
}
