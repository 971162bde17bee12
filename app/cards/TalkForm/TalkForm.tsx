import { isEmpty } from "@/common";
import { Button, Setting } from "@/uiKit";
import styles from "./TalkForm.module.css";

export interface TalkDraft {
  /** The time of the talk. */
  time?: Date;
  remindTime?: Date;
  content?: string;
}

interface Props {
  /** The customer's name. Missing until a customer has been chosen. */
  name?: string;
  /** Left out if the customer can't be changed. */
  onPickCustomer?: () => void;
  /** Shows a field for the time of the talk. For talks with visitors, the platform doesn't store this time. */
  asksTime?: boolean;
  content?: string;
  onChange: (change: TalkDraft) => void;
  onSave: () => void;
  /** Says where the talk can be read later. */
  hint: string;
}

const moment = { type: "date", dateMode: "datetime", dateTimeFormatter: "YYYY-MM-DD HH:mm", indicator: { visible: true } } as const;

/** A form for a note about a talk, with a reminder. */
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
