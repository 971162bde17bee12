import { DotLoading, PullToRefresh as BasePullToRefresh } from "antd-mobile";
import type { ReactNode } from "react";
import { retryAll } from "@/common/retryAll";
import styles from "./PullToRefresh.module.css";

interface Props {
  /** The indicator shows until the promise is settled. */
  onRefresh?: () => Promise<void>;
  disabled?: boolean;
  /** The scroll area. */
  children?: ReactNode;
}

const texts = { pulling: "下拉刷新", canRelease: "释放立即刷新", refreshing: <DotLoading />, complete: <DotLoading /> };

/** The library's default sizes. Without them, the library measures an element in every render, which forces a layout of the whole page. */
const sizes = { headHeight: 40, threshold: 60 };

/** Wraps a scroll area and fills its container. */
export function PullToRefresh({ onRefresh, disabled, children }: Props) {
  const refresh = async () => {
    const refreshed = onRefresh?.();
    // Reloads all other data that couldn't be loaded before, too.
    retryAll();
    await refreshed;
  };
  return (
    <div className={styles.place}>
      <BasePullToRefresh onRefresh={refresh} disabled={disabled} completeDelay={0} renderText={(status) => texts[status]} {...sizes}>
        {children}
      </BasePullToRefresh>
    </div>
  );
}
