import type { ReactNode } from "react";
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./MenuBar.module.css";

export interface BarMenu<Key extends string> {
  key: Key;
  name: string;
  /** True if a choice other than the default one is active. */
  isInForce?: boolean;
}

interface MenuBarProps<Key extends string> {
  menus: readonly BarMenu<Key>[];
  openMenu?: Key;
  onToggle: (menu: Key) => void;
  /** Shown at the right end, for example the number of rows. */
  note?: ReactNode;
  height?: number;
  /** Further buttons, which open no menu. */
  children?: ReactNode;
}

/** The filters and orders above a list. The list goes into a `MenuArea` below. */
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
