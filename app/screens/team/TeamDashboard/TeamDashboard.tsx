import { api, global, screenName } from "@/common";
import { listOf } from "@/common/listOf";
import { textOf } from "@/common/textOf";
import type { TeamDept } from "@/net/records/TeamDept";
import { storage } from "@/storage/storage";
import { HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { TeamPerformancePanel } from "./TeamPerformancePanel";

export interface TeamDashboardParams {
  /** Begins with the department that was chosen last, or the first that the manager has. */
  isFirstEntry?: boolean;
  currentDept?: Pick<TeamDept, "code">;
}

interface State {
  currentDept?: Pick<TeamDept, "code">;
}

/** What a department and its members have reached this month, for whoever manages them. */
export class TeamDashboard extends Screen<TeamDashboardParams, State> {
  constructor(props: TeamDashboard["props"]) {
    super(props);
    this.state = { ...this.state, currentDept: props.currentDept };
    this.inital({ scrollEnabled: false });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.props.isFirstEntry) void this.#begin();
  }

  async #begin(): Promise<void> {
    const stored = await storage.get<TeamDept>(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT);
    const department = textOf(stored?.code) ? stored! : await this.getDefaultDept();
    // Meanwhile another one may have been chosen.
    if (department && !this.state.currentDept) this.#show({ title: department.name, currentDept: { code: department.code } });
  }

  async getDefaultDept(): Promise<TeamDept | undefined> {
    const { data } = await this.untilLoaded(api.getMyDeptList, {});
    return listOf(data)[0];
  }

  readonly #show = ({ title, currentDept }: { title: string; currentDept: Pick<TeamDept, "code"> }): void =>
    this.setState({ title: textOf(title), currentDept, failure: undefined });

  readonly #switch = (): void => this.pushModal(screenName.TEAM_SWITCH, { currentDept: this.state.currentDept, refresh: this.#show });

  override renderHeader() {
    return this.headerWith({ rightTitle: "切换团队", onPressRight: this.#switch });
  }

  override renderBody() {
    const { currentDept } = this.state;
    return (
      <TabPages renderTabBar={HeaderTabs}>
        <TabPage key="performance" tabLabel="团队业绩">
          {currentDept && <TeamPerformancePanel key={currentDept.code} deptCode={currentDept.code} />}
        </TabPage>
      </TabPages>
    );
  }
}
