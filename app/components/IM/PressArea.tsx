import { useRef, type ComponentProps, type SyntheticEvent } from "react";
import { useLongPress } from "../baseControls/useLongPress";

interface Props extends Omit<ComponentProps<"div">, "onClick"> {
  onPress: () => void;
  onLongPress?: () => void;
}

/**
 * An area that can be pressed and held. Unlike a button it may contain links, buttons and further areas, which handle
 * their presses themselves.
 */
export function PressArea({ onPress, onLongPress, ...others }: Props) {
  const isInnermost = useRef(false);
  const hold = () => isInnermost.current && onLongPress?.();
  const { wasLong, ...holding } = useLongPress(onLongPress && hold);
  const begin = ({ target, currentTarget }: SyntheticEvent) => {
    isInnermost.current = target instanceof Element && target.closest("[data-press]") === currentTarget;
  };
  /** Cancels the click that ends a long press, also for links. */
  const end = (event: SyntheticEvent) => {
    if (!isInnermost.current || !wasLong()) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const press = (event: SyntheticEvent) => {
    event.stopPropagation();
    onPress();
  };
  const touches = { ...holding, onPointerDownCapture: begin, onClickCapture: end, onClick: press };
  return <div {...others} {...touches} data-press />;
}
