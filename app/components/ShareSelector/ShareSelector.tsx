/*
 * Lays out share actions as a row of entries with the last one below, and turns each entry's
 * `type` into a control. A press hands the chosen action to `onAction`, while a checkbox entry
 * reports its new state to `onCheck` instead. The owner passes both handlers once, and they are
 * spread unchanged into the entries. The tick of a checkbox is the only state kept here.
 */
import { type CSSProperties, useState } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Checkbox } from "../Checkbox/Checkbox";
import { SHARE_ACTIONS, type ShareAction } from "./SHARE_ACTIONS";
import { ShareTarget } from "./ShareTarget";
import styles from "./ShareSelector.module.css";

interface Props {
  /** The first entry, a title, isn't shown. The last one is placed below the others. */
  actions?: ShareAction[];
  onAction: (action: ShareAction) => void;
  containerStyle?: CSSProperties;
  /** The initial state of the checkboxes. */
  checked?: boolean;
  onCheck?: (isChecked: boolean) => void;
}

/** The entries of a share sheet. The owner shares and closes the sheet. */
export function ShareSelector({ actions = SHARE_ACTIONS, containerStyle, ...handling }: Props) {
  // With [title, a, b, cancel], the row gets a and b, and cancel goes below. An empty list has no
  // last entry, so the sheet stays empty. Names serve as keys in the row and must differ there.
  const last = actions.at(-1);
  return (
    <div className={styles.sheet} style={containerStyle}>
      <div className={styles.row}>
        {actions.slice(1, -1).map((action) => (
          <ShareEntry key={action.name} action={action} {...handling} />
        ))}
      </div>
      {last && <ShareEntry action={last} {...handling} />}
    </div>
  );
}

interface ShareEntryProps {
  action: ShareAction;
  onAction: (action: ShareAction) => void;
  checked?: boolean;
  onCheck?: (isChecked: boolean) => void;
}

function ShareEntry({ action, onAction, checked, onCheck }: ShareEntryProps) {
  const { name, type, icon, style } = action;
  // Passes the whole action, not just its name, so that the owner can also tell entries apart by
  // their icon.
  const choose = () => onAction(action);
  if (type === "vertical") return <ShareTarget name={name} icon={icon} style={{ gap: 12, padding: "20px 0" }} onPress={choose} />;
  if (type === "title") return <div className={styles.title}>{name}</div>;
  if (type === "checkbox") return <CheckboxEntry name={name} checked={checked} onCheck={onCheck} />;
  if (type === "cancel") {
    return (
      <BaseTouchable className={styles.cancel} style={style} onPress={choose}>
        {name}
      </BaseTouchable>
    );
  }
  // A type that matches none of the cases above ends here, as a plain button.
  return (
    <BaseTouchable className={styles.plain} onPress={choose}>
      <img src={icon} alt="" />
      {name}
    </BaseTouchable>
  );
}

function CheckboxEntry({ name, checked = false, onCheck }: Pick<ShareEntryProps, "checked" | "onCheck"> & { name: string }) {
  // `checked` counts on the first render only. A later change of the property doesn't move the
  // tick.
  const [isChecked, setIsChecked] = useState(checked);
  const change = (newValue: boolean) => {
    setIsChecked(newValue);
    onCheck?.(newValue);
  };
  return (
    <div className={styles.check}>
      <Checkbox checked={isChecked} onChange={(changed) => change(changed.checked)} style={{ gap: 8 }}>
        {name}
      </Checkbox>
    </div>
  );
}
