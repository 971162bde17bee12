/*
 * Draws a picture, a headline and a line of detail from its props. It keeps no state, so the
 * caller picks the texts for each outcome.
 */
import styles from "./ReviewState.module.css";

interface ReviewStateProps {
  picture: string;
  message: string;
  detail: string;
}

export function ReviewState({ picture, message, detail }: ReviewStateProps) {
  return (
    <div className={styles.page}>
      <img src={picture} alt="" width={75} height={75} />
      <h2>{message}</h2>
      <p>{detail}</p>
    </div>
  );
}
