import styles from "./CardPlaceholder.module.css";

/** Keeps the place that a card will need while its first reply is on the way, so that nothing jumps. */
export const CardPlaceholder = ({ height }: { height: number | string }) => <div className={styles.place} style={{ height }} />;
