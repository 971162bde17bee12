import type { CSSProperties, ReactElement } from "react";
import { style } from "@/common/style";
import { theme } from "@/common/theme";
import { Setting } from "../Setting/Setting";

export interface CardHeader {
  title?: string;
  /** A text on the right that can be pressed. */
  menu?: { name: string; visible?: boolean; onPress?: () => void };
  visible?: boolean;
  nameStyle?: CSSProperties;
}

interface HeaderRowProps {
  header: CardHeader | undefined;
  /** Shows the title in the middle, in large letters. */
  isCentred?: boolean;
  /** Shown instead of the menu. */
  value?: ReactElement;
  divider?: { visible?: boolean };
}

const link = { color: theme.color.primary };

/** The first line of a card. */
export function HeaderRow({ header, isCentred = false, value, divider }: HeaderRowProps) {
  if (!header || header.visible === false) return null;
  const { title, menu, nameStyle } = header;
  const shown = menu && menu.visible !== false ? menu.name : undefined;
  if (isCentred)
    return (
      <Setting type="title" item={{ name: title, value: shown }} nameStyle={nameStyle} valueStyle={link} onRightPress={menu?.onPress} />
    );
  return (
    <Setting
      item={{ name: title, value: value ?? shown }}
      style={{ minHeight: 33 }}
      nameStyle={{ ...style.title, width: "auto", ...nameStyle }}
      valueStyle={value ? style.title : link}
      divider={divider}
      onRightPress={menu?.onPress}
    />
  );
}
