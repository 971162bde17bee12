import { theme } from "@/common";
import { BaseTextInput } from "@/components/baseControls";
import { ButtonGroup } from "@/components/ButtonGroup/ButtonGroup";
import { NormalModal } from "@/uiKit";
import styles from "./SendDialog.module.css";

interface SendDialogProps {
  isOpen: boolean;
  names: string;
  memo: string;
  onChangeMemo: (memo: string) => void;
  /** Called by the back key or a tap outside the dialog. */
  onClose: () => void;
  onCancel: () => void;
  onSend: () => void;
}

/** Shows which customers will get the asset plan, and lets the adviser add a note for them. */
export function SendDialog({ isOpen, names, memo, onChangeMemo, onClose, onCancel, onSend }: SendDialogProps) {
  return (
    <NormalModal visible={isOpen} onRequestClose={onClose}>
      <div className={styles.dialog}>
        <h2>发送给</h2>
        <p>{names}</p>
        <BaseTextInput
          multiline
          numberOfLines={3}
          value={memo}
          placeholder="请输入备注"
          aria-label="备注"
          className={styles.memo}
          onChangeText={onChangeMemo}
        />
        <ButtonGroup
          data={{
            left: { name: "取消", nameStyle: { color: theme.color.subTitle }, onPress: onCancel },
            right: { name: "确定", onPress: onSend },
          }}
        />
      </div>
    </NormalModal>
  );
}
