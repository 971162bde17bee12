import { image } from "@/common/image";
import { theme } from "@/common/theme";
import { BaseTouchable } from "@/components/baseControls/BaseTouchable";
import { Header, type HeaderProps } from "../Header/Header";
import styles from "./WebHeader.module.css";

interface Props extends Pick<HeaderProps, "title" | "rightItem" | "rightTitle" | "onPressRight"> {
  /** True if the page has a history: then the arrow goes back within the page, and "关闭" closes it. */
  canGoBack: boolean;
  /** Called when the arrow is pressed. */
  onBack: () => void;
  onClose: () => void;
  /** True for a tab of the main screen, which can't be closed. */
  isTab?: boolean;
}

/** The title bar above a web page. */
export function WebHeader({ canGoBack, onBack, onClose, isTab, ...others }: Props) {
  // "关闭" on the left and icons on the right need more space than usual. The title stays in the middle.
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
