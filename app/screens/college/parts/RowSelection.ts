import { screenPictures } from "@/common/images/screenPictures";
import type { HeaderProps } from "@/screen/Header/Header";
import type { Screen } from "@/uiKit";

type Host = Pick<Screen, "forceUpdate" | "showToast" | "confirm">;
type Key = string | number | null;

/** The rows of a screen's list that the adviser has selected to delete them together. */
export class RowSelection<Row> {
  /** If true, pressing a row selects it instead of opening it. */
  isActive = false;
  #keys: readonly Key[] = [];
  readonly #host: Host;
  readonly #rows: () => readonly Row[];
  readonly #keyOf: (row: Row) => Key;

  /** `keyOf` returns a key that a row keeps when the list is reloaded. */
  constructor(host: Host, rows: () => readonly Row[], keyOf: (row: Row) => Key) {
    this.#host = host;
    this.#rows = rows;
    this.#keyOf = keyOf;
  }

  /** The button on the right of the screen's header. */
  get header(): HeaderProps {
    if (this.isActive) return { rightTitle: "完成", onPressRight: () => this.end() };
    return { rightIcon: screenPictures.course.edit, rightLabel: "编辑", onPressRight: () => this.setActive(true) };
  }

  /** Starts or interrupts the selection. The selected rows are kept. `end` deselects them. */
  setActive(isOn: boolean): void {
    this.isActive = isOn;
    this.#host.forceUpdate();
  }

  end(): void {
    this.#keys = [];
    this.setActive(false);
  }

  /** Deselects deleted rows, and ends the selection if no others are selected. */
  deselectDeleted(deleted: readonly Row[]): void {
    const keys = deleted.map(this.#keyOf);
    this.#setKeys(this.#keys.filter((key) => !keys.includes(key)));
    if (this.#keys.length === 0) this.setActive(false);
  }

  get chosen(): Row[] {
    return this.#rows().filter((row) => this.#keys.includes(this.#keyOf(row)));
  }

  get hasAll(): boolean {
    const { length } = this.#rows();
    return length > 0 && this.chosen.length === length;
  }

  /** Returns whether the row is selected, or undefined if the adviser isn't selecting rows. */
  readonly isChecked = (row: Row): boolean | undefined => (this.isActive ? this.#keys.includes(this.#keyOf(row)) : undefined);

  toggle(row: Row): void {
    const key = this.#keyOf(row);
    this.#setKeys(this.#keys.includes(key) ? this.#keys.filter((other) => other !== key) : [...this.#keys, key]);
  }

  readonly checkAll = (isChecked: boolean): void => this.#setKeys(isChecked ? this.#rows().map(this.#keyOf) : []);

  #setKeys(keys: readonly Key[]): void {
    this.#keys = keys;
    this.#host.forceUpdate();
  }

  /** Returns the selected rows if the adviser confirms the question, otherwise none. */
  async confirmSelection(question: string): Promise<Row[]> {
    const { chosen } = this;
    if (chosen.length === 0) this.#host.showToast("请选择要删除的课程");
    return chosen.length > 0 && (await this.#host.confirm(question)) ? chosen : [];
  }
}
