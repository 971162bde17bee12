import type { ComponentProps, ReactNode } from "react";
import { asString } from "@/common/outsideValues";
import { RoundPicture } from "@/components/RoundPicture/RoundPicture";
import { AlarmRow } from "./AlarmRow";
import styles from "./AlarmRow.module.css";

interface Props extends ComponentProps<typeof AlarmRow> {
  person: { avatar?: string; nickname?: string };
  /** Shown to the right of the name. */
  note?: ReactNode;
}

/** A person's picture and name, with what they did below. */
export const PersonRow = ({ person, note, children, ...row }: Props) => (
  <AlarmRow {...row}>
    <RoundPicture uri={asString(person.avatar)} size={42} className={styles.avatar} />
    <span className={styles.texts}>
      <span className={styles.head}>
        <strong>{asString(person.nickname) || "-"}</strong>
        {note && <small>{note}</small>}
      </span>
      {children}
    </span>
  </AlarmRow>
);
