import type { ReactNode } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./MenuBar.module.css";

export interface BarMenu<Key extends string> {
  key: Key;
  name: string;
  /** Something other than the usual is chosen in it. */
  isInForce?: boolean;
}

interface MenuBarProps<Key extends string> {
  menus: readonly BarMenu<Key>[];
  openMenu?: Key;
  onToggle: (menu: Key) => void;
  /** At the right end, such as how much the list holds. */
  note?: ReactNode;
  height?: number;
  /** Buttons that open no menu. */
  children?: ReactNode;
}

/** What can be done with the list below, which lies in a `MenuArea`. */
export function MenuBar<Key extends string>({ menus, openMenu, onToggle, note, height, children }: MenuBarProps<Key>) {
  return (
    <div className={`${styles.bar} ${note ? styles.noted : ""}`} style={{ height }}>
      {menus.map(({ key, name, isInForce }) => (
        <BaseTouchable
          key={key}
          isRow
          aria-expanded={key === openMenu}
          aria-description={isInForce ? "生效中" : undefined}
          className={isInForce ? styles.inForce : undefined}
          debounceMillisecond={0}
          onPress={() => onToggle(key)}
        >
          <span data-lines={1}>{name}</span>
          <img src={image.investor.triangleBlue} alt="" />
        </BaseTouchable>
      ))}
      {children}
      {note && <p>{note}</p>}
    </div>
  );
}
