import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import styles from "./HeaderTools.module.css";

interface Tool {
  name: string;
  icon: string;
  /** Whether the tool's menu or panel is open. Missing for tools that have none. */
  isOpen?: boolean;
  onPress: () => void;
}

/** Several icons on the right of a header. */
export const HeaderTools = ({ tools }: { tools: readonly Tool[] }) => (
  <div className={styles.tools}>
    {tools.map(({ name, icon, isOpen, onPress }) => (
      <BaseTouchable
        key={name}
        className={styles.tool}
        aria-label={name}
        aria-expanded={isOpen}
        debounceMillisecond={isOpen === undefined ? undefined : 0}
        onPress={onPress}
      >
        <img src={icon} alt="" />
      </BaseTouchable>
    ))}
  </div>
);
