import styles from "./VisitorsPassed.module.css";

/** What a medal is given for. The number is the one that its tier begins with. */
export const VisitorsPassed = ({ visitors }: { visitors: number }) => (
  <p className={styles.text}>
    累计访问客户数突破 <b>{visitors}</b> 人
  </p>
);
