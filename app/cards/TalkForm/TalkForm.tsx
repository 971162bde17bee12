import { isEmpty } from "@/common";
import { Button, Setting } from "@/uiKit";
import styles from "./TalkForm.module.css";

export interface TalkDraft {
  /** When the talk was. */
  time?: Date;
  remindTime?: Date;
  content?: string;
}

interface Props {
  /** Whom the talk was with; nothing until that is known. */
  name?: string;
  /** Without it nobody else can be chosen. */
  onPickCustomer?: () => void;
  /** Of visitors nobody keeps when the talk was. */
  asksTime?: boolean;
  content?: string;
  onChange: (change: TalkDraft) => void;
  onSave: () => void;
  /** Where the talk can be read later. */
  hint: string;
}

const moment = { type: "date", dateMode: "datetime", dateTimeFormatter: "YYYY-MM-DD HH:mm", indicator: { visible: true } } as const;

/** What an adviser notes down of a talk, and when to come back to it. */
export function TalkForm({ name, onPickCustomer, asksTime = false, content, onChange, onSave, hint }: Props) {
  return (
    <>
      <Setting
        type="selector"
        item={{ name: "客户", value: name, placeholder: "请选择客户" }}
        require
        indicator={{ visible: !!onPickCustomer }}
        onPress={onPickCustomer}
      />
      {asksTime && (
        <Setting
          {...moment}
          isNeeded
          item={{ name: "沟通时间", placeholder: "请选择沟通时间" }}
          onChangeDate={(time) => onChange({ time })}
        />
      )}
      <Setting
        {...moment}
        item={{ name: "提醒时间", placeholder: "请选择提醒时间" }}
        onChangeDate={(remindTime) => onChange({ remindTime })}
      />
      <Setting
        type="areaInput"
        item={{ name: "沟通内容", placeholder: "请输入沟通内容", maxLength: 200 }}
        require
        onChangeText={(text) => onChange({ content: text })}
      />
      <div className={styles.end}>
        <Button enable={name !== undefined && !isEmpty(content?.trim())} onPress={onSave}>
          保存
        </Button>
        <p>{hint}</p>
      </div>
    </>
  );
}
