import { useEffectEvent, useLayoutEffect, useRef } from "react";
import { image } from "@/common/image";
import { openOverlay } from "@/navigation/overlays";
import { MenuOptions } from "../MenuOptions/MenuOptions";
import styles from "./OrderMenu.module.css";

type MenuOption = { name: string } | { text: string };

interface OrderMenuProps<Option extends MenuOption> {
  options: readonly Option[];
  current?: Option;
  /** Announced by screen readers. */
  label?: string;
  onChoose: (option: Option, index: number) => void;
  onDismiss: () => void;
}

const nameOf = (option: MenuOption): string => ("name" in option ? option.name : option.text);

/**
 * A menu with the orders or filters of a list. A `MenuArea` places it over the list, which it covers with a shade. The back
 * key closes it.
 */
export function OrderMenu<Option extends MenuOption>(props: OrderMenuProps<Option>) {
  const { options, current, label = "排序", onChoose, onDismiss } = props;
  const area = useRef<HTMLDivElement>(null);
  const dismiss = useEffectEvent(onDismiss);
  useLayoutEffect(() => openOverlay(area.current!, () => dismiss()), []);
  return (
    <div ref={area}>
      <div className={styles.shade} onClick={onDismiss} aria-hidden />
      <MenuOptions
        label={label}
        names={options.map(nameOf)}
        chosen={options.findIndex((option) => option === current)}
        mark={image.investor.selected}
        className={styles.menu}
        onChoose={(index) => onChoose(options[index]!, index)}
      />
    </div>
  );
}
