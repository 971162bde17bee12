import { image } from "@/common/image";
import { DOUBLE_TAP_MS, usePressGate } from "../baseControls/usePressGate";
import type { Area } from "./place";
import { useDragging } from "./useDragging";
import { useUnreadNum } from "./useUnreadNum";
import styles from "./TouchableView.module.css";

interface TouchableViewProps extends Area {
  unreadNum?: number;
  onPress?: () => void;
}

/** The round button over the main pages that shows the number of unread messages and opens them. Hidden if there are none. */
export function TouchableView({ unreadNum: first = 0, onPress, ...area }: TouchableViewProps) {
  const unreadNum = useUnreadNum(first);
  const pass = usePressGate(DOUBLE_TAP_MS);
  const press = () => void (pass() && onPress?.());
  const { place, isDragged, touches } = useDragging(area, press);
  if (unreadNum === 0) return null;
  return (
    <button
      ref={stopTouchPropagation}
      type="button"
      className={styles.button}
      style={place}
      data-dragged={isDragged || undefined}
      aria-label={`聊天，${unreadNum}条未读消息`}
      {...touches}
      // Taps are handled by `touches`. This click comes from the keyboard or a screen reader.
      onClick={({ detail }) => detail === 0 && press()}
    >
      <img src={image.icon.imUnread} alt="" draggable={false} />
      <span className={styles.badge}>{unreadNum > 99 ? "99+" : unreadNum}</span>
    </button>
  );
}

/** Prevents a drag at the left edge of the screen from also opening the drawer. */
function stopTouchPropagation(button: HTMLElement | null) {
  const keep = (event: TouchEvent) => event.stopPropagation();
  button?.addEventListener("touchstart", keep, { passive: true });
  return () => button?.removeEventListener("touchstart", keep);
}
