/*
 * Lays out the picture and its buttons in an overlay without keeping any state. Presses are passed
 * to the callbacks, and the sheet stays visible until the parent changes `isOpen`.
 */
import type { ReactNode } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Overlay } from "@/components/Overlay/Overlay";
import { ShareTarget } from "@/components/ShareSelector/ShareTarget";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import styles from "./CalendarSheet.module.css";

interface Props {
  isOpen: boolean;
  /**
   * Gets the chosen target. Closing the sheet is left to the parent, as it is for `onSave`.
   */
  onShare: (target: WechatTarget) => void;
  onSave: () => void;
  /**
   * Called by the cancel button, and also handed to the overlay for its own ways of closing.
   */
  onDismiss: () => void;
  /** The picture. */
  children: ReactNode;
}

const { friend, network } = image.share;

/** Shows the calendar's picture, with buttons to share or save it. */
export const CalendarSheet = ({ isOpen, onShare, onSave, onDismiss, children }: Props) => (
  <Overlay isOpen={isOpen} label="分享日历" onDismiss={onDismiss}>
    <div className={styles.preview}>{children}</div>
    <div className={styles.actions}>
      <div className={styles.targets}>
        <ShareTarget name="微信好友" icon={friend} onPress={() => onShare("微信好友")} />
        <ShareTarget name="朋友圈" icon={network} onPress={() => onShare("朋友圈")} />
        <ShareTarget name="保存相册" icon={image.leads.download} onPress={onSave} />
      </div>
      <BaseTouchable className={styles.cancel} onPress={() => onDismiss()}>
        取消
      </BaseTouchable>
    </div>
  </Overlay>
);
