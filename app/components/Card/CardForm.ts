import { alert } from "@/native/dialogs/alert";
import type { TextField } from "../baseControls/BaseTextInput";
import type { Setting } from "../Setting/Setting";
import type { SettingIcon, SettingValue } from "../Setting/SettingProps";

interface NamedRow {
  name: string;
  row: Setting;
}

/** Delay in milliseconds before the alert that explains why the form isn't valid, so that the caller of `valid()` can react first. */
const ALERT_DELAY = 100;

/** The rows of a form card. They can be found by name, and are validated together. */
export class CardForm {
  /** Rows by their position in the card and in their group. Names aren't used as keys, because two rows may have the same default name. */
  readonly #rows: (NamedRow | undefined)[][] = [];
  #alerting: ReturnType<typeof setTimeout> | undefined;

  /** Adds a row, or removes it if `row` is null. `place` is the position in the card, and `inner` the position within a group. */
  register(place: number, inner: number, name: string, row: Setting | null): void {
    (this.#rows[place] ??= [])[inner] = row ? { name, row } : undefined;
  }

  #namedRows(): NamedRow[] {
    return this.#rows.flat().filter((row) => row !== undefined);
  }

  /** Returns whether the form may be saved. If not, an alert shows the message of the first invalid row. */
  valid(): boolean {
    const results = this.#namedRows().map(({ row }) => ({ row, ...row.valid() }));
    const failing = results.find(({ validable, valid = true }) => validable && !valid);
    clearTimeout(this.#alerting);
    if (failing) this.#alerting = setTimeout(() => this.show(failing.msg ?? "", failing.row), ALERT_DELAY);
    return !failing;
  }

  /** Shows a message. When it is closed, the row gets the focus. */
  show(message: string, row?: Setting): void {
    alert("", message, [{ text: "确定", onPress: () => row?.focus() }]);
  }

  focus(): void {
    this.#namedRows()[0]?.row.focus();
  }

  blur(): void {
    for (const { row } of this.#namedRows()) row.blur();
  }

  textInputs(): TextField[] {
    const inputs = this.#namedRows().filter(({ row }) => row.getType() === "input");
    return inputs.map(({ row }) => row.childInput()).filter((field) => field !== null);
  }

  child(name: string): Setting | undefined {
    return this.#namedRows().find((named) => named.name === name)?.row;
  }

  select(name: string, value: SettingValue): void {
    this.child(name)?.select(value);
  }

  /** Only the icon of a row can be changed, so `key` is always "icon". */
  change(name: string, value: SettingIcon, key: string): void {
    this.child(name)?.change(value, key);
  }

  /** Called when the card unmounts. */
  end(): void {
    clearTimeout(this.#alerting);
  }
}
