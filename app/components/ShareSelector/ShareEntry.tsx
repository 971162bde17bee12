import { useState } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Checkbox } from "../Checkbox/Checkbox";
import type { ShareAction } from "./ShareAction";
import { ShareTarget } from "./ShareTarget";
import styles from "./ShareSelector.module.css";

interface Props {
  action: ShareAction;
  onAction: (action: ShareAction) => void;
  checked?: boolean;
  onCheck?: (isChecked: boolean) => void;
}

export function ShareEntry({ action, onAction, checked, onCheck }: Props) {
  const { name, type, icon, style } = action;
  const choose = () => onAction(action);
  if (type === "vertical") return <ShareTarget name={name} icon={icon} style={{ gap: 12, padding: "20px 0" }} onPress={choose} />;
  if (type === "title") return <div className={styles.title}>{name}</div>;
  if (type === "checkbox") return <Mark name={name} checked={checked} onCheck={onCheck} />;
  if (type === "cancel") {
    return (
      <BaseTouchable className={styles.cancel} style={style} onPress={choose}>
        {name}
      </BaseTouchable>
    );
  }
  return (
    <BaseTouchable className={styles.plain} onPress={choose}>
      <img src={icon} alt="" />
      {name}
    </BaseTouchable>
  );
}

function Mark({ name, checked = false, onCheck }: Pick<Props, "checked" | "onCheck"> & { name: string }) {
  const [isChecked, setIsChecked] = useState(checked);
  const change = (isWanted: boolean) => {
    setIsChecked(isWanted);
    onCheck?.(isWanted);
  };
  return (
    <div className={styles.check}>
      <Checkbox checked={isChecked} onChange={(changed) => change(changed.checked)} style={{ gap: 8 }}>
        {name}
      </Checkbox>
    </div>
  );
}
