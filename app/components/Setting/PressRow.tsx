import type { ReactNode } from "react";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { Image } from "../Image/Image";
import { Arrow, Label, Line, Value } from "./rowParts";
import type { RowProps } from "./RowProps";
import styles from "./Setting.module.css";

/** A row that opens another page, or a choice whose result the owner sets as the value. */
export function PressRow(props: RowProps) {
  const { indicator, indicatorLeft } = props;
  return (
    <RowContainer {...props}>
      <Label {...props} />
      {indicatorLeft?.visible && <Image source={indicatorLeft.icon} style={indicatorLeft.style} />}
      <Value {...props} />
      {indicator?.visible !== false && <Arrow />}
      <Line {...props} />
    </RowContainer>
  );
}

function RowContainer({ setting, type, onPress, onLongPress, children }: RowProps & { children: ReactNode }) {
  const look = { className: styles.row, "data-entered": type === "selector" || undefined };
  if (!onPress && !onLongPress) return <div {...look}>{children}</div>;
  return (
    <BaseTouchable
      {...look}
      isRow
      activeOpacity={onPress ? undefined : 1}
      onPress={() => setting.props.onPress?.()}
      onLongPress={onLongPress && (() => setting.props.onLongPress?.())}
    >
      {children}
    </BaseTouchable>
  );
}
