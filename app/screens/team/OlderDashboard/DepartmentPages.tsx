import { api, image } from "@/common";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ApiResult } from "@/net/call";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { useQuery } from "@/screen/useQuery";
import { ParallaxScrollTabView, PullToRefresh, Setting, TabPage } from "@/uiKit";
import type { ManagedDepartment } from "./managedDepartments";
import { TeamFigures } from "./TeamFigures";
import { TeamHead } from "./TeamHead";
import styles from "./OlderDashboard.module.css";

interface Props {
  /** Missing if the adviser manages none. Needs a `key` of its own, so that no figures of another department stay. */
  department?: ManagedDepartment;
  /** Loads the departments again. */
  onRefresh: () => Promise<ApiResult | undefined>;
  onFailure: (msg?: string) => void;
  onOpenDepartment: () => void;
  onOpenSales: (summary?: TeamSummary) => void;
}

/** This month's figures of a department, and the ways to its members and its sales. */
export function DepartmentPages({ department, onRefresh, onFailure, onOpenDepartment, onOpenSales }: Props) {
  const { data, error, retry, query } = useQuery<ApiResult<TeamSummary>>(async () =>
    department ? api.getMyTeam({ code: department.deptCode }) : { success: true, data: {} },
  );
  const refresh = async () => {
    const failure = (await onRefresh()) ?? (await query.reload()).error;
    if (failure) onFailure(failure.msg);
  };
  return (
    <ParallaxScrollTabView
      renderHeaderItem={<TeamHead name={department?.title} summary={data} />}
      refreshControl={<PullToRefresh onRefresh={refresh} />}
    >
      <TabPage tabLabel="团队详情">
        <div className={styles.details}>{error ? <FailureView msg={error.msg} onRetry={retry} /> : <TeamFigures summary={data} />}</div>
      </TabPage>
      <TabPage tabLabel="相关信息">
        <Setting type="selector" item={{ name: "部门", icon: image.team.department }} onPress={onOpenDepartment} />
        <Setting type="selector" item={{ name: "产品销售", icon: image.team.productSales }} onPress={() => onOpenSales(data)} />
      </TabPage>
    </ParallaxScrollTabView>
  );
}
