import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Switch } from "../baseControls/Switch";
import { Label, Line, Value } from "./rowParts";
import type { RowProps } from "./RowProps";
import styles from "./Setting.module.css";

const Mark = ({ isChecked, source = image.icon.check }: { isChecked: boolean; source?: string }) => (
  <img src={isChecked ? source : image.icon.uncheck} alt="" className={styles.mark} />
);

/** A press anywhere in the row toggles the mark. */
export function CheckboxRow(props: RowProps) {
  const { setting, isChecked, left, right, typeProps } = props;
  const box = { role: "checkbox", "aria-checked": isChecked, disabled: typeProps?.enable === false };
  return (
    <BaseTouchable {...box} isRow className={styles.row} debounceMillisecond={0} onPress={() => setting.onCheck()}>
      {left && <Mark isChecked={isChecked} />}
      <Label {...props} />
      <Value {...props} />
      {right && <Mark isChecked={isChecked} source={typeProps?.source} />}
      <Line {...props} />
    </BaseTouchable>
  );
}

export function SwitchRow(props: RowProps) {
  const { setting, item, value, followsValue } = props;
  return (
    <div className={styles.row}>
      <Label {...props} />
      <span className={styles.hold}>
        <Switch value={Boolean(value)} followsValue={followsValue} aria-label={item.name} onPress={(next) => setting.onSwitch(next)} />
      </span>
      <Line {...props} />
    </div>
  );
}
