import { CenterPopup } from "antd-mobile";
import type { CSSProperties, ReactNode } from "react";

interface Props {
  visible: boolean;
  /** A tap beside the panel. */
  onRequestClose?: () => void;
  shouldCloseOnOverlayPress?: boolean;
  style?: CSSProperties;
  children?: ReactNode;
}

export function NormalModal({ visible, onRequestClose, shouldCloseOnOverlayPress = true, style, children }: Props) {
  return (
    <CenterPopup
      visible={visible}
      getContainer={null}
      onMaskClick={shouldCloseOnOverlayPress ? onRequestClose : undefined}
      bodyStyle={{ background: "none", ...style }}
    >
      {children}
    </CenterPopup>
  );
}
