/*
 * Loads the departments and keeps two things in state: the marked code and the folded codes.
 * `DepartmentTree` draws from them and reports presses back to `#fold` and `#choose`. A choice
 * marks the row, informs the opener, stores the record and only then closes the screen.
 */
import { api, global, image } from "@/common";
import type { TeamDept } from "@/net/records/TeamDept";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { storage } from "@/storage/storage";
import { Screen } from "@/uiKit";
import { DepartmentTree } from "./DepartmentTree";

export interface DepartmentSwitchParams {
  /** The current department, which is marked in the tree. */
  currentDept?: Pick<TeamDept, "code">;
  /**
   * Called before the department is stored, with the department's name as `title`.
   */
  refresh?: (choice: { title: string; currentDept: Pick<TeamDept, "code"> }) => void;
}

interface State {
  currentCode?: string;
  /** The codes of the collapsed departments. */
  folded: ReadonlySet<string>;
}

/** Shows the manager's departments as a tree. The chosen one is stored, so that the dashboard opens it next time. */
export class DepartmentSwitch extends Screen<DepartmentSwitchParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #tree = this.requiredQuery(() => api.getMyDeptList({}));

  constructor(props: DepartmentSwitch["props"]) {
    super(props);
    // Spreads the state set by the base constructor, which a plain assignment would drop. The code
    // is read from the props only here, so a later change of the prop doesn't move the mark.
    this.state = { ...this.state, currentCode: props.currentDept?.code, folded: new Set() };
  }

  readonly #fold = ({ code }: TeamDept): void => {
    // Works on a copy, because the set in the state must not be changed in place.
    const folded = new Set(this.state.folded);
    // `delete` returns true if the code was in the set, so this toggles it: with D12 folded,
    // pressing D12 leaves an empty set, and pressing D1 leaves D12 and D1.
    if (!folded.delete(code)) folded.add(code);
    this.setState({ folded });
  };

  /**
   * The wrapper ignores further presses while a choice is being saved and after it has succeeded;
   * the test relies on both.
   */
  readonly #choose = this.submitOnce(async (department: TeamDept) => {
    const { code, name } = department;
    this.setState({ currentCode: code });
    this.props.refresh?.({ title: name, currentDept: { code } });
    // Awaited, so that the screen doesn't close before storing has finished.
    await storage.trySave(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT, department);
    this.back();
    return true;
  });

  override renderBody() {
    const { data: tree } = this.#tree;
    const { currentCode, folded } = this.state;
    // Missing data is not the same as an empty list, which gets its own message below.
    if (!tree) return null;
    if (tree.length === 0) return this.renderEmpty({ source: image.icon.empty, title: "暂无数据" });
    return (
      <DepartmentTree
        departments={tree}
        currentCode={currentCode}
        folded={folded}
        onFold={this.#fold}
        onChoose={(department) => void this.#choose(department)}
      />
    );
  }
}
