import styles from "./CardPlaceholder.module.css";

/** Reserves the space of a card until its first reply, so that nothing jumps. */
export const CardPlaceholder = ({ height }: { height: number | string }) => <div className={styles.place} style={{ height }} />;
