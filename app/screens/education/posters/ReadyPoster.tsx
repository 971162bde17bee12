import { BaseTouchable } from "@/components/baseControls";
import type { PosterParts } from "@/screen/PosterScreen/PosterScreen";
import styles from "./ReadyPoster.module.css";

interface Props extends PosterParts {
  /** The address of the picture. */
  picture: string;
  /** The text below the QR code. */
  caption: string;
}

/** A ready-made picture with a QR code below it. On the screen, a tall picture scrolls. */
export function ReadyPoster({ picture, caption, code, onPress }: Props) {
  const image = <img src={picture} alt="海报" />;
  return (
    <div className={onPress ? `${styles.poster} ${styles.onScreen}` : styles.poster}>
      <div className={styles.picture}>{onPress ? <BaseTouchable onPress={onPress}>{image}</BaseTouchable> : image}</div>
      <div className={styles.strip}>
        <div className={styles.code}>{code && <img src={code} alt="二维码" />}</div>
        <span style={{ visibility: code ? undefined : "hidden" }}>{caption}</span>
      </div>
    </div>
  );
}
