import { EmptyView } from "@/components/EmptyView/EmptyView";
import styles from "./DelayedLoadingView.module.css";

/** Shown while the phone's database is read. It appears after half a second, because reading rarely takes longer. */
export const DelayedLoadingView = () => (
  <div className={styles.late} aria-busy>
    <EmptyView source={false} title="正在加载" />
  </div>
);
