import { EmptyView } from "@/components/EmptyView/EmptyView";
import styles from "./DelayedLoadingView.module.css";

/** While the phone reads its own tables, which is mostly done before anybody could see this. */
export const DelayedLoadingView = () => (
  <div className={styles.late} aria-busy>
    <EmptyView source={false} title="正在加载" />
  </div>
);
