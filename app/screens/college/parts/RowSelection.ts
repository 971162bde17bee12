import { screenPictures } from "@/common/images/screenPictures";
import type { HeaderProps } from "@/screen/Header/Header";
import type { Screen } from "@/uiKit";

type Host = Pick<Screen, "forceUpdate" | "showToast" | "confirm">;
type Key = string | number | null;

/** The rows of a list that an adviser marks, to delete them together. The screen keeps one of these. */
export class RowSelection<Row> {
  /** A press marks a row, and doesn't open it. */
  isActive = false;
  #keys: readonly Key[] = [];
  readonly #host: Host;
  readonly #rows: () => readonly Row[];
  readonly #keyOf: (row: Row) => Key;

  /** By its key a row is known again once the list has been read anew. */
  constructor(host: Host, rows: () => readonly Row[], keyOf: (row: Row) => Key) {
    this.#host = host;
    this.#rows = rows;
    this.#keyOf = keyOf;
  }

  /** What the screen's header has on its right. */
  get header(): HeaderProps {
    if (this.isActive) return { rightTitle: "完成", onPressRight: () => this.end() };
    return { rightIcon: screenPictures.course.edit, rightLabel: "编辑", onPressRight: () => this.setActive(true) };
  }

  /** What is marked stays so for the next time. */
  setActive(isOn: boolean): void {
    this.isActive = isOn;
    this.#host.forceUpdate();
  }

  end(): void {
    this.#keys = [];
    this.setActive(false);
  }

  /** Unmarks rows that have been deleted. If no others are marked, the marking ends. */
  unmarkDeleted(deleted: readonly Row[]): void {
    const keys = deleted.map(this.#keyOf);
    this.#mark(this.#keys.filter((key) => !keys.includes(key)));
    if (this.#keys.length === 0) this.setActive(false);
  }

  get chosen(): Row[] {
    return this.#rows().filter((row) => this.#keys.includes(this.#keyOf(row)));
  }

  get hasAll(): boolean {
    const { length } = this.#rows();
    return length > 0 && this.chosen.length === length;
  }

  /** Nothing while no row can be marked. */
  readonly isChecked = (row: Row): boolean | undefined => (this.isActive ? this.#keys.includes(this.#keyOf(row)) : undefined);

  toggle(row: Row): void {
    const key = this.#keyOf(row);
    this.#mark(this.#keys.includes(key) ? this.#keys.filter((other) => other !== key) : [...this.#keys, key]);
  }

  readonly checkAll = (isChecked: boolean): void => this.#mark(isChecked ? this.#rows().map(this.#keyOf) : []);

  #mark(keys: readonly Key[]): void {
    this.#keys = keys;
    this.#host.forceUpdate();
  }

  /** The marked rows once the adviser has agreed to delete them, and else none. */
  async confirmSelection(question: string): Promise<Row[]> {
    const { chosen } = this;
    if (chosen.length === 0) this.#host.showToast("请选择要删除的课程");
    return chosen.length > 0 && (await this.#host.confirm(question)) ? chosen : [];
  }
}
