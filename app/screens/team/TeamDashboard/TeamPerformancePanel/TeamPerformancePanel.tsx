import { api } from "@/common";
import { isKro } from "@/common/isKro";
import { FailureView } from "@/components/EmptyView/FailureView";
import { useQuery } from "@/screen/useQuery";
import { LoadingView } from "@/uiKit";
import { CompletionRing } from "./CompletionRing";
import { CustomerCounts } from "./CustomerCounts";
import { SoldProducts } from "./SoldProducts";
import { TargetBlocks } from "./TargetBlocks";
import styles from "./TeamPerformancePanel.module.css";

interface Props {
  /** Use it as the panel's `key`, too. Otherwise, the figures of the previous department stay. */
  deptCode: string;
}

/** Shows this month's figures of a department. The two calls load and fail separately. */
export function TeamPerformancePanel({ deptCode }: Props) {
  const summary = useQuery(() => api.getMyTeam({ code: deptCode }));
  const target = useQuery(() => api.getMyTeamTargetComplete({ value: deptCode }));
  if (summary.isPending && target.isPending) return <Loading />;

  const retryBoth = () => Promise.all([summary.retry(), target.retry()]);
  const { error } = summary;
  if (error && target.error) return <FailureView msg={error.msg} style={{ height: "100%" }} onRetry={retryBoth} />;
  return (
    <div className={styles.panel}>
      {isKro() && summary.isPending && <Loading />}
      {isKro() && summary.data && <CompletionRing groups={summary.data.completes} />}
      {target.data ? <TargetBlocks target={target.data} /> : <Missing {...target} />}
      {summary.data ? (
        <>
          <CustomerCounts counts={summary.data.investorSummary} />
          <SoldProducts products={summary.data.resevervations} />
        </>
      ) : (
        <Missing {...summary} />
      )}
    </div>
  );
}

/** Positioned within the panel, so that it doesn't cover another tab that is open. */
const Loading = () => (
  <div className={styles.loading}>
    <LoadingView isVisible style={{ position: "absolute" }} />
  </div>
);

/** Replaces the figures of one call while it is loading or after it has failed. */
const Missing = ({ isPending, error, retry }: Pick<ReturnType<typeof useQuery>, "isPending" | "error" | "retry">) =>
  isPending ? <Loading /> : error && <FailureView msg={error.msg} style={{ height: 320, background: "#fff" }} onRetry={retry} />;
