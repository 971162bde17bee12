/*
 * Draws departments as nested lists, where a branch renders itself again for the children of a
 * department that isn't folded. Nothing is remembered here: the marked code and the folded codes
 * come in as props, and presses go out through `onFold` and `onChoose`.
 */
import { image, asArray, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { TeamDept } from "@/net/records/TeamDept";
import styles from "./DepartmentTree.module.css";

interface Props {
  /**
   * The departments of one level. `Branch` replaces them on the way down and passes the other
   * props on unchanged.
   */
  departments: TeamDept[];
  currentCode?: string;
  /**
   * Codes of folded departments. With an empty set, the whole tree is visible.
   */
  folded: ReadonlySet<string>;
  onFold: (department: TeamDept) => void;
  onChoose: (department: TeamDept) => void;
}

export const DepartmentTree = (props: Props) => (
  <div className={styles.area}>
    <Branch {...props} />
  </div>
);

/**
 * The recursion ends at departments that are folded or have nothing below them. If D1 contains D11
 * and D12, and D12 is folded, the rows are D1, D11 and D12, but not D121.
 */
function Branch({ departments, ...props }: Props) {
  return (
    <ul className={styles.branch}>
      {departments.map((department, index) => {
        // `childs` may be missing, as for D121 in the test, and then counts as an empty list.
        const below = asArray(department.childs);
        return (
          <li key={index}>
            <Row {...props} department={department} hasBelow={below.length > 0} />
            {below.length > 0 && !props.folded.has(department.code) && <Branch {...props} departments={below} />}
          </li>
        );
      })}
    </ul>
  );
}

interface RowProps extends Omit<Props, "departments"> {
  department: TeamDept;
  hasBelow: boolean;
}

/**
 * Folding and choosing are separate buttons, so folding never changes the choice. The fold button
 * sets its debounce to 0 and can be pressed in quick succession. A department with nothing below
 * it has only an icon in that place, which can't be pressed.
 */
function Row({ department, hasBelow, currentCode, folded, onFold, onChoose }: RowProps) {
  const { code } = department;
  // The fallback also ends up in the label of the fold button.
  const name = asString(department.name) ?? "-";
  const isFolded = folded.has(code);
  const isCurrent = code === currentCode;
  return (
    <div className={styles.row}>
      {hasBelow ? (
        <BaseTouchable
          className={styles.fold}
          aria-label={`${isFolded ? "展开" : "收起"}${name}`}
          aria-expanded={!isFolded}
          debounceMillisecond={0}
          onPress={() => onFold(department)}
        >
          <img src={isFolded ? image.team.fold : image.team.unfold} alt="" />
        </BaseTouchable>
      ) : (
        <span className={styles.fold}>
          <img src={image.team.unfold} alt="" />
        </span>
      )}
      <BaseTouchable isRow className={styles.name} aria-current={isCurrent || undefined} onPress={() => onChoose(department)}>
        {name}
        {isCurrent && <img src={image.icon.selected} alt="" />}
      </BaseTouchable>
    </div>
  );
}
