import { GlobalNotification } from "@/common/GlobalNotification";
import { image } from "@/common/image";
import type { LeftDrawerCurrent, LeftDrawerOptions } from "@/common/notificationChannels";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import styles from "./DrawerListMenu.module.css";

interface Props extends LeftDrawerOptions {
  current: LeftDrawerCurrent;
}

/** A titled list to choose one entry from. The choice goes to whoever listens to the left drawer. */
export function DrawerListMenu({ title, options, current }: Props) {
  return (
    <>
      <h2 className={styles.title}>{title}</h2>
      <div role="menu" aria-label={title} className={styles.menu}>
        {options.map((option, index) => (
          <BaseTouchable
            key={index}
            isRow
            role="menuitemradio"
            aria-checked={index === current.index}
            className={styles.option}
            onPress={() => GlobalNotification.updateLeftDrawerCurrentListeners({ index, option })}
          >
            {option.title}
            {index === current.index && <img src={image.icon.selected} alt="" />}
          </BaseTouchable>
        ))}
      </div>
    </>
  );
}
