import { useState } from "react";
import { BaseTouchable } from "@/components/baseControls";
import { Overlay } from "@/components/Overlay/Overlay";
import styles from "./MemberFilter.module.css";

/** The filters for the list of members. A missing filter allows all members. */
export interface MemberQuery {
  /** 0: joined this month, 1: before. */
  memberScope?: number;
  /** 1: has used the app, 0: never. */
  useApp?: number;
}

interface Group {
  field: keyof MemberQuery;
  title: string;
  chips: readonly { title: string; value?: number }[];
}

const groups: readonly Group[] = [
  { field: "memberScope", title: "成员范围", chips: [{ title: "全部" }, { title: "本月新增", value: 0 }, { title: "历史成员", value: 1 }] },
  { field: "useApp", title: "激活状态", chips: [{ title: "全部" }, { title: "已使用APP", value: 1 }, { title: "未使用APP", value: 0 }] },
];

interface Props {
  isOpen: boolean;
  /** Called by the back key. The choice isn't applied, but stays for the next time. */
  onClose: () => void;
  onSubmit: (query: MemberQuery) => void;
}

/** A sheet for choosing the filters. */
export function MemberFilter({ isOpen, onClose, onSubmit }: Props) {
  const [chosen, setChosen] = useState<MemberQuery>({});
  return (
    <Overlay isOpen={isOpen} closesByTap={false} label="筛选成员" onDismiss={onClose}>
      <div className={styles.sheet}>
        {groups.map(({ field, title, chips }) => (
          <fieldset key={field}>
            <legend>{title}</legend>
            {chips.map((chip) => (
              <BaseTouchable
                key={chip.title}
                className={styles.chip}
                aria-pressed={chip.value === chosen[field]}
                onPress={() => setChosen({ ...chosen, [field]: chip.value })}
              >
                {chip.title}
              </BaseTouchable>
            ))}
          </fieldset>
        ))}
        <div className={styles.actions}>
          <BaseTouchable isRow onPress={() => setChosen({})}>
            重置
          </BaseTouchable>
          <BaseTouchable isRow className={styles.submit} onPress={() => onSubmit(chosen)}>
            确认
          </BaseTouchable>
        </div>
      </div>
    </Overlay>
  );
}
