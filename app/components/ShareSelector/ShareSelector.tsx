import type { CSSProperties } from "react";
import { SHARE_ACTIONS } from "./SHARE_ACTIONS";
import type { ShareAction } from "./ShareAction";
import { ShareEntry } from "./ShareEntry";
import styles from "./ShareSelector.module.css";

interface Props {
  /** The first names the list and isn't drawn, the last stands on its own below the others. */
  actions?: ShareAction[];
  onAction: (action: ShareAction) => void;
  containerStyle?: CSSProperties;
  /** How the checkboxes among the entries begin. */
  checked?: boolean;
  onCheck?: (isChecked: boolean) => void;
}

/** The entries of the share sheet. It reports what is chosen; its owner shares and closes the sheet. */
export function ShareSelector({ actions = SHARE_ACTIONS, containerStyle, ...handling }: Props) {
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
