import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { api, image, asArray } from "@/common";
import { isKro } from "@/common/isKro";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ApiResult } from "@/net/call";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { useQuery } from "@/screen/useQuery";
import { ParallaxScrollTabView, PullToRefresh, Setting, TabPage, FieldItem } from "@/uiKit";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import { FigureLines } from "../parts/FigureLines";
import type { ManagedDepartment } from "./managedDepartments";
import { customerLines, salesLines, figureOf, memberChange } from "./teamFigures";
import styles from "./OlderDashboard.module.css";

interface Props {
  /**
   * Missing if the adviser manages no department. Use its code as the component's `key`, too. Otherwise, figures of the
   * previous department stay.
   */
  department?: ManagedDepartment;
  /** Loads the departments again. Returns the error if that fails. */
  onRefresh: () => Promise<ApiResult | undefined>;
  onFailure: (msg?: string) => void;
  onOpenDepartment: () => void;
  onOpenSales: (summary?: TeamSummary) => void;
}

/** Shows this month's figures of a department, and opens its members and its sales by product. */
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

const TeamFigures = ({ summary }: { summary?: TeamSummary }) => (
  <div className={styles.figures}>
    <AnalysisBlockItem title="销售业绩">
      <FigureLines lines={salesLines(summary)} />
    </AnalysisBlockItem>
    <AnalysisBlockItem title="我的客户团队">
      <FigureLines lines={customerLines(summary)} />
    </AnalysisBlockItem>
  </div>
);

interface TeamHeadProps {
  /** The department's name. */
  name?: string;
  summary?: TeamSummary;
}

/** The department's name, its number of members, and how far they have completed their targets. */
const TeamHead = ({ name, summary }: TeamHeadProps) => (
  <>
    <section className={styles.band}>
      <h2 data-lines={2}>{name}</h2>
      <dl>
        <div>
          <dt>团队成员（人）</dt>
          <dd>{figureOf(summary, summary?.currentMember)}</dd>
        </div>
        <div>
          <dt>人员增加（较上月）</dt>
          <dd>{memberChange(summary)}</dd>
        </div>
      </dl>
    </section>
    {isKro() && <Grades groups={asArray(summary?.completes)} />}
  </>
);

/** Always has three columns. Without a third group, the third column is empty. */
const Grades = ({ groups }: { groups: NonNullable<TeamSummary["completes"]> }) => (
  <section className={styles.grades}>
    <h3>本月业绩完成度</h3>
    <div>
      {[0, 1, 2].map((place) => (
        <FieldItem key={place} data={{ upper: asTextOrNumber(groups[place]?.count), under: asTextOrNumber(groups[place]?.key) }} />
      ))}
    </div>
  </section>
);
