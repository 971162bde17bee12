import { BaseTouchable } from "@/components/baseControls";
import styles from "./PictureActions.module.css";

export interface PictureAction {
  name: string;
  icon: string;
  /** Missing while the action is disabled. */
  onPress?: () => void;
}

export function PictureActions({ actions }: { actions: PictureAction[] }) {
  return (
    <div className={styles.actions}>
      {actions.map(({ name, icon, onPress }) => (
        <BaseTouchable key={icon} disabled={!onPress} onPress={onPress}>
          <img src={icon} alt="" />
          {name}
        </BaseTouchable>
      ))}
    </div>
  );
}
