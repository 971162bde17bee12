import { alert } from "@/native/dialogs/alert";
import type { TextField } from "../baseControls/BaseTextInput";
import type { Setting } from "../Setting/Setting";
import type { SettingIcon, SettingValue } from "../Setting/SettingProps";

interface NamedRow {
  name: string;
  row: Setting;
}

/** Long enough for the owner to see that the form isn't valid before the adviser is told why. */
const BEFORE_ALERT = 100;

/** The rows of a form card, found by their names and checked together. */
export class CardForm {
  /** By their places in the card, from the top: rows without a name of their own may share one. */
  readonly #rows: (NamedRow | undefined)[][] = [];
  #alerting: ReturnType<typeof setTimeout> | undefined;

  /** Takes a row in, or forgets it. `inner` is its place within a group. */
  put(place: number, inner: number, name: string, row: Setting | null): void {
    (this.#rows[place] ??= [])[inner] = row ? { name, row } : undefined;
  }

  #named(): NamedRow[] {
    return this.#rows.flat().filter((row) => row !== undefined);
  }

  /** Whether the form may be saved. If not, the first row that is in the way says why. */
  valid(): boolean {
    const answers = this.#named().map(({ row }) => ({ row, ...row.valid() }));
    const failing = answers.find(({ validable, valid = true }) => validable && !valid);
    clearTimeout(this.#alerting);
    if (failing) this.#alerting = setTimeout(() => this.show(failing.msg ?? "", failing.row), BEFORE_ALERT);
    return !failing;
  }

  /** Tells the adviser something about a row and puts the cursor into it. */
  show(message: string, row?: Setting): void {
    alert("", message, [{ text: "确定", onPress: () => row?.focus() }]);
  }

  focus(): void {
    this.#named()[0]?.row.focus();
  }

  blur(): void {
    for (const { row } of this.#named()) row.blur();
  }

  textInputs(): TextField[] {
    const inputs = this.#named().filter(({ row }) => row.getType() === "input");
    return inputs.map(({ row }) => row.childInput()).filter((field) => field !== null);
  }

  child(name: string): Setting | undefined {
    return this.#named().find((named) => named.name === name)?.row;
  }

  select(name: string, value: SettingValue): void {
    this.child(name)?.select(value);
  }

  /** Only a row's icon can be changed: the key is "icon". */
  change(name: string, value: SettingIcon, key: string): void {
    this.child(name)?.change(value, key);
  }

  /** The card is gone. */
  end(): void {
    clearTimeout(this.#alerting);
  }
}
