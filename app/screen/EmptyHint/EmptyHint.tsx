import styles from "./EmptyHint.module.css";

interface Props {
  height: number;
  /** The address of a picture. */
  source?: string;
  title?: string;
  onPress?: () => void;
}

/** In place of a list without rows. */
export function EmptyHint({ height, source, title = "暂无数据", onPress }: Props) {
  const content = (
    <>
      {source && <img src={source} alt="" />}
      <span>{title}</span>
    </>
  );
  return onPress ? (
    <button type="button" className={styles.hint} style={{ height }} onClick={onPress}>
      {content}
    </button>
  ) : (
    <div className={styles.hint} style={{ height }}>
      {content}
    </div>
  );
}
