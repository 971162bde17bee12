import type { ComponentProps, ReactNode } from "react";
import { textOf } from "@/common/textOf";
import { RoundPicture } from "@/components/RoundPicture/RoundPicture";
import { AlarmRow } from "./AlarmRow";
import styles from "./AlarmRow.module.css";

interface Props extends ComponentProps<typeof AlarmRow> {
  person: { avatar?: string; nickname?: string };
  /** Stands at the right of the name. */
  note?: ReactNode;
}

/** What somebody did, beside their picture. */
export const PersonRow = ({ person, note, children, ...row }: Props) => (
  <AlarmRow {...row}>
    <RoundPicture uri={textOf(person.avatar)} size={42} className={styles.avatar} />
    <span className={styles.texts}>
      <span className={styles.head}>
        <strong>{textOf(person.nickname) || "-"}</strong>
        {note && <small>{note}</small>}
      </span>
      {children}
    </span>
  </AlarmRow>
);
