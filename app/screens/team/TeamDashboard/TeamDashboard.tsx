import { api, env, global, screenName, textOf, untrusted } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import type { TeamDept } from "@/net/records/TeamDept";
import type { TeamMember } from "@/net/records/TeamMember";
import { storage } from "@/storage/storage";
import { FRIEND_ACTIONS, HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { TeamMembersPanel } from "./TeamMembersPanel/TeamMembersPanel";
import { TeamPerformancePanel } from "./TeamPerformancePanel/TeamPerformancePanel";

export interface TeamDashboardParams {
  /** Begins with the department that was chosen last, or the first that the manager has. */
  isFirstEntry?: boolean;
  currentDept?: Pick<TeamDept, "code">;
}

interface State {
  currentDept?: Pick<TeamDept, "code">;
  /** Whoever opens this manages nobody. */
  hasNone?: boolean;
}

/** What a department and its members have reached this month, for whoever manages them. */
export class TeamDashboard extends Screen<TeamDashboardParams, State> {
  static override readonly frame = { scrollEnabled: false };

  constructor(props: TeamDashboard["props"]) {
    super(props);
    this.state = { ...this.state, currentDept: props.currentDept };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.props.isFirstEntry) void this.#begin();
  }

  async #begin(): Promise<void> {
    const stored = await storage.get<TeamDept>(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT);
    const department = untrusted.id(stored?.code) ? stored : await this.getDefaultDept();
    // Meanwhile another one may have been chosen.
    if (this.state.currentDept) return;
    if (department) this.#show({ title: department.name, currentDept: { code: department.code } });
    else this.setState({ hasNone: true });
  }

  async getDefaultDept(): Promise<TeamDept | undefined> {
    const { data } = await this.untilLoaded(api.getMyDeptList, {});
    return data.find(({ code }) => untrusted.id(code));
  }

  /** A late one says nothing of the department that has been chosen meanwhile. */
  override showFailure(...failure: Parameters<Screen["showFailure"]>): void {
    if (!this.state.currentDept) super.showFailure(...failure);
  }

  readonly #show = ({ title, currentDept }: { title: string; currentDept: Pick<TeamDept, "code"> }): void =>
    this.setState({ title: textOf(title), currentDept, failure: undefined });

  readonly #switch = (): void => this.pushModal(screenName.TEAM_SWITCH, { currentDept: this.state.currentDept, refresh: this.#show });

  readonly #search = (): void => this.showModal(screenName.TEAM_SEARCH, { currentDept: this.state.currentDept! });
  readonly #openMember = (item: TeamMember): void => this.showModal(screenName.TEAM_MEMBERINFO, { item });

  /** Sends a colleague the link by which the app is installed. */
  readonly #invite = this.oneAtATime(async () => {
    const { success, data } = await this.askServer(api.passportOtherParams, { systemCode: "kro", paramCode: "appDownLoadUrl" });
    if (!success) return;
    const url = textOf(data);
    if (!url) return this.showToast("暂无下载链接");
    const { name = "", entId } = this.signedIn.user;
    this.showShareSheet({
      title: `${env.name}客户端`,
      text: `${name}邀请您使用理财顾问客户端，一站式学习、获客、工作平台。`,
      img: `${buildConfig.pictures.sharePictureBaseUrl}/${entId}.png`,
      url,
      shareActions: FRIEND_ACTIONS,
    });
  });

  override renderHeader() {
    return this.headerWith({ rightTitle: "切换团队", onPressRight: this.#switch });
  }

  override renderBody() {
    const { currentDept, hasNone } = this.state;
    const code = currentDept?.code;
    const none = hasNone && !code && <EmptyView title="暂无数据" />;
    return (
      <TabPages renderTabBar={HeaderTabs}>
        <TabPage key="performance" tabLabel="团队业绩">
          {none}
          {code && <TeamPerformancePanel key={code} deptCode={code} />}
        </TabPage>
        <TabPage key="members" tabLabel="团队成员">
          {none}
          {code && (
            <TeamMembersPanel
              key={code}
              deptCode={code}
              onSearch={this.#search}
              onMember={this.#openMember}
              onCall={(mobile) => this.call(mobile)}
              onInvite={() => void this.#invite()}
            />
          )}
        </TabPage>
      </TabPages>
    );
  }
}
