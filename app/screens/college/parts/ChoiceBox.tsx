import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { BoxState } from "../course/downloadSelection";
import styles from "./ChoiceBox.module.css";

const pictures = { checked: image.college.assignChecked, unchecked: image.college.assignUnchecked, unable: image.college.noCheck };

interface Props {
  state: BoxState;
  name?: string;
  /** True if the box selects all rows below it. */
  isHead?: boolean;
  onPress: () => void;
}

/** A row with a checkbox. It is disabled for parts that are already saved or can't be downloaded. */
export const ChoiceBox = ({ state, name, isHead, onPress }: Props) => (
  <BaseTouchable
    isRow
    {...{ role: "checkbox", "aria-checked": state === "checked" }}
    disabled={state === "unable"}
    debounceMillisecond={0}
    className={isHead ? styles.head : styles.box}
    onPress={onPress}
  >
    <img src={pictures[state]} alt="" />
    <span data-lines={2}>{name || "-"}</span>
  </BaseTouchable>
);
