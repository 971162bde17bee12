import { GlobalNotification } from "@/common/GlobalNotification";
import { image } from "@/common/image";
import type { LeftDrawerCurrent, LeftDrawerOptions } from "@/common/notificationChannels";
import { MenuOptions } from "../MenuOptions/MenuOptions";
import styles from "./DrawerListMenu.module.css";

interface Props extends LeftDrawerOptions {
  current: LeftDrawerCurrent;
}

/** A list with a title, for choosing one entry. The choice is passed to the listeners of the left drawer. */
export const DrawerListMenu = ({ title, options, current }: Props) => (
  <>
    <h2 className={styles.title}>{title}</h2>
    <MenuOptions
      label={title}
      names={options.map((option) => option.title)}
      chosen={current.index}
      mark={image.icon.selected}
      className={styles.menu}
      onChoose={(index) => GlobalNotification.updateLeftDrawerCurrentListeners({ index, option: options[index] })}
    />
  </>
);
