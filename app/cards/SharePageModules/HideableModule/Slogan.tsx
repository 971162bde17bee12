import styles from "./Slogan.module.css";

/** The heading of a section on a page to share. */
export const Slogan = ({ title = "" }: { title?: string }) => <h2 className={styles.slogan}>{title}</h2>;
