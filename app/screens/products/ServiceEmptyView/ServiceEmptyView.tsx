import { screenPictures } from "@/common/images/screenPictures";
import styles from "./ServiceEmptyView.module.css";

/** Stands where a service has nothing to show. */
export function ServiceEmptyView({ title = "暂无数据" }: { title?: string }) {
  return (
    <div className={styles.empty}>
      <img src={screenPictures.product.empty} alt="" />
      <span>{title}</span>
    </div>
  );
}
