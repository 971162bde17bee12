import { useState } from "react";
import { theme } from "@/common";
import { BaseTextInput } from "@/components/baseControls";
import { ButtonGroup } from "@/components/ButtonGroup/ButtonGroup";
import type { ScreenProps } from "@/navigation/ScreenProps";
import styles from "./RemarkBox.module.css";

export interface RemarkBoxParams {
  onConfirm: (remark: string) => void;
  /** The initial text. */
  remark?: string;
}

const line = `0.5px solid ${theme.color.divider}`;

/** A dialog for the remark that is sent with a plan. */
export function RemarkBox({ navigator, remark = "", onConfirm }: ScreenProps & RemarkBoxParams) {
  const [text, setText] = useState(remark);
  const close = () => navigator?.dismissLightBox();
  const confirm = () => {
    onConfirm(text);
    close();
  };
  return (
    <section className={styles.box}>
      <h2>发送给</h2>
      <BaseTextInput multiline value={text} placeholder="请输入备注" aria-label="备注" className={styles.remark} onChangeText={setText} />
      <ButtonGroup
        style={{ borderTop: line }}
        data={{
          left: { name: "取消", nameStyle: { color: theme.color.subTitle }, style: { borderRight: line }, onPress: close },
          right: { name: "确定", onPress: confirm },
        }}
      />
    </section>
  );
}
