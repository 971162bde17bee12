import type { ReactNode } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Slogan } from "./Slogan";
import styles from "./HideableModule.module.css";

interface Props {
  title?: string;
  /** Shown next to the title. */
  action?: ReactNode;
  /** Hides the module from customers. The adviser still sees it, below a mask that says so. */
  hide?: boolean;
  /** Called by the button that hides or shows the module. Left out if the module has no such button. */
  onHideAction?: () => void;
  /** Uses the full width of the page, without its margins. */
  isWide?: boolean;
  /** The width on a poster. If it is set, the module's heading and buttons are left out. */
  posterWidth?: number;
  children: ReactNode;
}

const { hidden, display } = image.leads.headline;

/** The frame of a module on a page that advisers edit before they share it. */
export function HideableModule({ title, action, hide = false, onHideAction, isWide = false, posterWidth, children }: Props) {
  if (posterWidth)
    return (
      <div data-poster style={{ width: posterWidth }}>
        {children}
      </div>
    );
  return (
    <section className={styles.module}>
      {(title || action) && (
        <div className={styles.heading}>
          {title && <Slogan title={title} />}
          {action}
        </div>
      )}
      <div className={isWide ? styles.wide : styles.body}>
        <div inert={hide}>{children}</div>
        {hide && (
          <div className={styles.mask}>
            <img src={hidden} alt="" />
            分享后不展示该模块
          </div>
        )}
      </div>
      {onHideAction && (
        <BaseTouchable className={styles.toggle} onPress={() => onHideAction()}>
          <img src={hide ? display : hidden} alt="" />
          {hide ? "显示模块" : "隐藏模块"}
        </BaseTouchable>
      )}
    </section>
  );
}
