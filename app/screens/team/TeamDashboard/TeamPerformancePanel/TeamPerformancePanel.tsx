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
  /** To be the `key` as well: nothing of the department before may stay. */
  deptCode: string;
}

/** This month's figures of a department. The two halves come by themselves. */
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

/** Stays with the panel when another tab is open. */
const Loading = () => (
  <div className={styles.loading}>
    <LoadingView isVisible style={{ position: "absolute" }} />
  </div>
);

/** One half, while the other is there. */
const Missing = ({ isPending, error, retry }: Pick<ReturnType<typeof useQuery>, "isPending" | "error" | "retry">) =>
  isPending ? <Loading /> : error && <FailureView msg={error.msg} style={{ height: 320, background: "#fff" }} onRetry={retry} />;
