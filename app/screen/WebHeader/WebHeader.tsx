import { image } from "@/common/image";
import { theme } from "@/common/theme";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Header, type HeaderProps } from "../Header/Header";
import styles from "./WebHeader.module.css";

interface Props extends Pick<HeaderProps, "title" | "rightItem" | "rightTitle" | "onPressRight"> {
  /** Whether the arrow leads back within the page. "关闭" then leaves at once. */
  canGoBack: boolean;
  /** The arrow was pressed. */
  onBack: () => void;
  onClose: () => void;
  /** The page can't be closed: it is one of the main screen's tabs. */
  isTab?: boolean;
}

/** The title bar above a web page. */
export function WebHeader({ canGoBack, onBack, onClose, isTab, ...others }: Props) {
  // "关闭" on the left and icons on the right take more room than usual, and the title stays in the middle.
  const isFull = canGoBack || Boolean(others.rightItem);
  return (
    <Header
      titleStyle={{ color: theme.color.sub, ...(isFull && { width: "calc(100% - 180px)" }) }}
      style={{ backgroundColor: theme.color.primary }}
      leftItem={
        <div className={styles.left}>
          {(canGoBack || !isTab) && (
            <BaseTouchable aria-label="返回" debounceMillisecond={0} onPress={onBack}>
              <img src={image.icon.back} alt="" />
            </BaseTouchable>
          )}
          {canGoBack && !isTab && <BaseTouchable onPress={onClose}>关闭</BaseTouchable>}
        </div>
      }
      rightState
      {...others}
    />
  );
}
