import type { CSSProperties, ReactNode } from "react";
import { Overlay } from "../Overlay/Overlay";

interface Props {
  visible: boolean;
  /** Called for the back key and for a tap beside the panel. */
  onRequestClose?: () => void;
  shouldCloseOnOverlayPress?: boolean;
  style?: CSSProperties;
  children?: ReactNode;
}

export function NormalModal({ visible, onRequestClose, shouldCloseOnOverlayPress, style, children }: Props) {
  return (
    <Overlay isOpen={visible} onDismiss={onRequestClose} closesByTap={shouldCloseOnOverlayPress} place="center" fades style={style}>
      {children}
    </Overlay>
  );
}
