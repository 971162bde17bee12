import { Image } from "@/components/Image/Image";
import styles from "./PicturedRow.module.css";

interface Props {
  name: string;
  picture?: string;
  /** Lies over the picture's lower edge. */
  band?: string;
  /** They leave the name one line. */
  labels?: readonly string[];
  amount: string;
}

export const PicturedRow = ({ name, picture, band, labels, amount }: Props) => (
  <span className={styles.row}>
    <span className={styles.picture}>
      <Image source={{ uri: picture, rounded_corners: 2 }} />
      {band && <span className={styles.band}>{band}</span>}
    </span>
    <span className={styles.texts}>
      <strong data-lines={labels ? 1 : 2}>{name || "-"}</strong>
      {labels && (
        <span className={styles.labels}>
          {labels.map((label) => (
            <span key={label}>{label}</span>
          ))}
        </span>
      )}
      {amount && <span className={styles.amount}>{amount}</span>}
    </span>
  </span>
);
