import styles from "./VisitorsPassed.module.css";

/** The number of visitors for which a medal is awarded. */
export const VisitorsPassed = ({ visitors }: { visitors: number }) => (
  <p className={styles.text}>
    累计访问客户数突破 <b>{visitors}</b> 人
  </p>
);
