import { image } from "@/common/image";
import { TWO_QUICK_TAPS, usePressGate } from "../baseControls/usePressGate";
import type { TouchableViewProps } from "./TouchableViewProps";
import { useDragging } from "./useDragging";
import { useUnreadNum } from "./useUnreadNum";
import styles from "./TouchableView.module.css";

/** The round button over the main pages that counts the unread messages and leads to them. Without any it hides. */
export function TouchableView({ unreadNum: first = 0, onPress, ...area }: TouchableViewProps) {
  const unreadNum = useUnreadNum(first);
  const pass = usePressGate(TWO_QUICK_TAPS);
  const press = () => void (pass() && onPress?.());
  const { place, isDragged, touches } = useDragging(area, press);
  if (unreadNum === 0) return null;
  return (
    <button
      ref={keepTouches}
      type="button"
      className={styles.button}
      style={place}
      data-dragged={isDragged || undefined}
      aria-label={`聊天，${unreadNum}条未读消息`}
      {...touches}
      // A finger's tap has been answered by then; this one comes from the keyboard or a screen reader.
      onClick={({ detail }) => detail === 0 && press()}
    >
      <img src={image.icon.imUnread} alt="" draggable={false} />
      <span className={styles.badge}>{unreadNum > 99 ? "99+" : unreadNum}</span>
    </button>
  );
}

/** At the left edge of the screen a drag would open the drawer, too. */
function keepTouches(button: HTMLElement | null) {
  const keep = (event: TouchEvent) => event.stopPropagation();
  button?.addEventListener("touchstart", keep, { passive: true });
  return () => button?.removeEventListener("touchstart", keep);
}
