import { DotLoading, PullToRefresh as ReadyPullToRefresh } from "antd-mobile";
import type { ReactNode } from "react";
import { retryAll } from "@/common/retryAll";
import styles from "./PullToRefresh.module.css";

interface Props {
  /** The indicator stays until the promise is settled. */
  onRefresh?: () => Promise<void>;
  disabled?: boolean;
  /** What scrolls. */
  children?: ReactNode;
}

const texts = { pulling: "下拉刷新", canRelease: "释放立即刷新", refreshing: <DotLoading />, complete: <DotLoading /> };

/** The usual ones. Left out, they are measured at every drawing, for which the browser lays out the whole page. */
const sizes = { headHeight: 40, threshold: 60 };

/** Lays itself around a scroll area and fills its place. */
export function PullToRefresh({ onRefresh, disabled, children }: Props) {
  const refresh = async () => {
    const refreshed = onRefresh?.();
    // Other data that have failed load afterwards.
    retryAll();
    await refreshed;
  };
  return (
    <div className={styles.place}>
      <ReadyPullToRefresh onRefresh={refresh} disabled={disabled} completeDelay={0} renderText={(status) => texts[status]} {...sizes}>
        {children}
      </ReadyPullToRefresh>
    </div>
  );
}
