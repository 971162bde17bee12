import type { ReactNode } from "react";
import { Image } from "@/components/Image/Image";
import styles from "./PicturedRow.module.css";

interface Props {
  name?: string;
  picture?: string;
  /** Shown over the lower edge of the picture. */
  band?: string;
  /** If there are labels or a note, the name has only one line. */
  labels?: readonly string[];
  note?: string;
  amount: ReactNode;
}

/** A service with its picture and its price. */
export const PicturedRow = ({ name, picture, band, labels, note, amount }: Props) => (
  <span className={styles.row}>
    <span className={styles.picture}>
      <Image source={{ uri: picture, rounded_corners: 2 }} />
      {band && (
        <span className={styles.band} data-lines={1}>
          {band}
        </span>
      )}
    </span>
    <span className={styles.texts}>
      <strong data-lines={labels || note ? 1 : 2}>{name || "-"}</strong>
      {labels && (
        <span className={styles.labels}>
          {labels.map((label, index) => (
            <span key={index}>{label}</span>
          ))}
        </span>
      )}
      {note && (
        <span className={styles.note} data-lines={1}>
          {note}
        </span>
      )}
      {amount && (
        <span className={styles.amount} data-lines={1}>
          {amount}
        </span>
      )}
    </span>
  </span>
);
