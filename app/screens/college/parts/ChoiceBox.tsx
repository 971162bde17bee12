import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { BoxState } from "../course/downloadSelection";
import styles from "./ChoiceBox.module.css";

const pictures = { checked: image.college.assignChecked, unchecked: image.college.assignUnchecked, unable: image.college.noCheck };

interface Props {
  state: BoxState;
  name?: string;
  /** Stands for all that is below it. */
  isHead?: boolean;
  onPress: () => void;
}

/** A row that can be ticked, unless what it stands for is on the phone or may not be saved. */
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
