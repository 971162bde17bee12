import styles from "./CardPlace.module.css";

/** Keeps the place that a card will need while its first reply is on the way, so that nothing jumps. */
export const CardPlace = ({ height }: { height: number | string }) => <div className={styles.place} style={{ height }} />;
