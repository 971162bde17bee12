import type { ReactNode } from "react";
import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { labelLooks } from "../TagLabel/labelLooks";
import { TagLabel } from "../TagLabel/TagLabel";
import styles from "./EntryPanel.module.css";

/** The adviser's actions on a recommended service. */
export interface EntryActions {
  onEdit: () => void;
  onShow: () => void;
}

interface Props extends EntryActions {
  title?: string;
  /** Shown beside the title. */
  status?: string;
  children: ReactNode;
}

/** The panel of a recommended service. A press opens the service, a press on its pencil chooses another one. */
export const EntryPanel = ({ title, status, onEdit, onShow, children }: Props) => (
  <div className={styles.panel}>
    <div className={styles.heading}>
      <BaseTouchable className={styles.title} data-lines={1} fillsPanel onPress={() => onShow()}>
        {title || "-"}
      </BaseTouchable>
      {status && <TagLabel value={status} {...labelLooks.outlined} />}
      <BaseTouchable className={styles.edit} aria-label="更换推荐服务" onPress={() => onEdit()}>
        <img src={image.leads.headline.edit} alt="" />
      </BaseTouchable>
    </div>
    {children}
  </div>
);
