import type { ReactNode } from "react";
import { api, image, screenName } from "@/common";
import type { LeftDrawerOptions } from "@/common/notificationChannels";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { DrawerMenu } from "@/screen/services/DrawerMenu";
import { ParallaxScrollTabView, PullToRefresh, Screen, Setting, TabPage } from "@/uiKit";
import { type ManagedDepartment, managedDepartments } from "./managedDepartments";
import { productSales } from "./teamFigures";
import { TeamFigures } from "./TeamFigures";
import { TeamHead } from "./TeamHead";
import styles from "./OlderDashboard.module.css";

interface State {
  /** Missing until the platform has told them. */
  departments?: ManagedDepartment[];
  /** Missing for who manages none. */
  current?: ManagedDepartment;
  /** Missing while it is on its way. */
  summary?: TeamSummary;
}

/** This month's figures of one department at a time, for whoever manages several: the dashboard's earlier form. */
export class OlderDashboard extends Screen<{}, State> {
  static override readonly frame = { drawerLeft: true, scrollEnabled: false };

  readonly #drawer = new DrawerMenu(
    this,
    () => this.#menu(),
    ({ index }) => this.#choose(index),
  );

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { data } = await this.untilLoaded(api.getMyInfo);
    const departments = managedDepartments(data);
    this.setState({ departments, summary: {} });
    if (departments[0]) await this.#show(departments[0]);
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    this.#drawer.onNavigatorEvent(event);
  }

  #menu(): LeftDrawerOptions {
    const { departments = [], current } = this.state;
    const index = departments.findIndex(({ deptCode }) => deptCode === current?.deptCode);
    return { title: "团队列表", options: departments, current: { index } };
  }

  #choose(index: number): void {
    const department = this.state.departments?.[index];
    if (department) void this.#show(department);
  }

  /** The figures of the department before go at once. */
  async #show(current: ManagedDepartment): Promise<void> {
    this.setState({ current, summary: undefined, failure: undefined });
    const { data: summary } = await this.untilLoaded(api.getMyTeam, { code: current.deptCode });
    this.setState({ summary });
  }

  /** What is there stays until there is something newer. */
  readonly #refresh = async (): Promise<void> => {
    const { data } = await this.askServer(api.getMyInfo);
    if (!data) return;
    const departments = managedDepartments(data);
    this.setState({ departments });
    const { current, summary, failure } = this.state;
    if (!current || !departments.some(({ deptCode }) => deptCode === current.deptCode)) return;
    if (failure) void this.#show(current);
    // What is still to come is new anyway.
    if (!summary) return;
    const { data: newer } = await this.askServer(api.getMyTeam, { code: current.deptCode });
    if (newer) this.setState({ summary: newer });
  };

  readonly #openDepartment = (): void => {
    const { current } = this.state;
    if (current) this.pushModal(screenName.TEAM_DETAIL, current);
  };

  readonly #openSales = (): void => this.pushModal(screenName.TEAM_SALES, { data: productSales(this.state.summary) });

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.investor.switchingClient,
      rightLabel: "团队列表",
      onPressRight: () => this.#drawer.open(),
    });
  }

  override renderAround(figures: ReactNode) {
    const { departments, current, summary } = this.state;
    if (!departments) return figures;
    return (
      <ParallaxScrollTabView
        renderHeaderItem={<TeamHead name={current?.title} summary={summary} />}
        refreshControl={<PullToRefresh onRefresh={this.#refresh} />}
      >
        <TabPage tabLabel="团队详情">
          <div className={styles.details}>{figures}</div>
        </TabPage>
        <TabPage tabLabel="相关信息">
          <Setting type="selector" item={{ name: "部门", icon: image.team.department }} onPress={this.#openDepartment} />
          <Setting type="selector" item={{ name: "产品销售", icon: image.team.productSales }} onPress={this.#openSales} />
        </TabPage>
      </ParallaxScrollTabView>
    );
  }

  override renderBody() {
    const { departments, summary } = this.state;
    return departments && <TeamFigures summary={summary} />;
  }
}
