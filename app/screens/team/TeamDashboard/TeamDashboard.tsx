/*
 * Keeps the current department in its state and passes its code to two tabs, one for performance
 * and one for members. On a first entry the department comes from storage or else from the loaded
 * list; later ones come from the switch screen through a callback. Both ways end in `#show`, which
 * sets title and department together. A choice made while the first department is still loading
 * takes precedence.
 */
import { api, env, global, screenName, asId, asString } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import { EmptyView } from "@/components/EmptyView/EmptyView";
import { FailureView } from "@/components/EmptyView/FailureView";
import { Query } from "@/net/Query";
import type { TeamDept } from "@/net/records/TeamDept";
import type { TeamMember } from "@/net/records/TeamMember";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { storage } from "@/storage/storage";
import { FRIEND_ACTIONS, HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { TeamMembersPanel } from "./TeamMembersPanel/TeamMembersPanel";
import { TeamPerformancePanel } from "./TeamPerformancePanel/TeamPerformancePanel";

export interface TeamDashboardParams {
  /** Opens the department that was chosen last, or else the manager's first one. */
  isFirstEntry?: boolean;
  /**
   * Used when the screen is opened for a certain department. Without it and without
   * `isFirstEntry`, no department is loaded.
   */
  currentDept?: Pick<TeamDept, "code">;
}

interface State {
  currentDept?: Pick<TeamDept, "code">;
}

/** Shows managers this month's figures of a department and its members. */
export class TeamDashboard extends Screen<TeamDashboardParams, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /** The manager's departments. They are loaded only if no earlier choice is stored. */
  readonly #departments = new Query(() => api.getMyDeptList({}));

  constructor(props: TeamDashboard["props"]) {
    super(props);
    // Spreads the existing state because the base class keeps its own fields there.
    this.state = { ...this.state, currentDept: props.currentDept };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.props.isFirstEntry) void this.#loadFirst();
  }

  async #loadFirst(): Promise<void> {
    const stored = await storage.get<TeamDept>(global.STORAGE_GLOBAL_TEAM_CURRENT_DEPT);
    // A stored entry counts only if its code is usable. Otherwise the departments are loaded as if
    // nothing were stored.
    if (stored && asId(stored.code)) return this.#showFirst(stored);
    // Subscribes before loading so that the first answer isn't missed. The subscription stays
    // until unmount, as a retry from the failure view has to reach `#showFirst` too.
    this.onUnmount(this.#departments.subscribe(() => this.#showFirst(this.getDefaultDept())));
    await this.withLoadingView(this.#departments.loadIfNeeded);
  }

  /**
   * Skips departments without a usable code, since both panels need one for their requests.
   */
  getDefaultDept(): TeamDept | undefined {
    return this.#departments.data?.find(({ code }) => asId(code));
  }

  /** Shows the department, unless the adviser has chosen another one meanwhile. */
  #showFirst(department: TeamDept | undefined): void {
    // If D1 arrives after D12 was chosen, D12 stays. The other branch still renders, because the
    // failure or empty view depends on the query and not on the state.
    if (department && !this.state.currentDept) this.#show({ title: department.name, currentDept: { code: department.code } });
    else this.forceUpdate();
  }

  readonly #show = ({ title, currentDept }: { title: string; currentDept: Pick<TeamDept, "code"> }): void =>
    this.setState({ title: asString(title), currentDept });

  /**
   * `#show` is an arrow function, so it keeps its `this` when the switch screen calls it.
   */
  readonly #switch = (): void => this.pushModal(screenName.TEAM_SWITCH, { currentDept: this.state.currentDept, refresh: this.#show });

  /**
   * The department is certain to exist here, because only the members panel offers the search and
   * it is rendered only with a code.
   */
  readonly #search = (): void => this.showModal(screenName.TEAM_SEARCH, { currentDept: this.state.currentDept! });
  readonly #openMember = (item: TeamMember): void => this.showModal(screenName.TEAM_MEMBERINFO, { item });

  /** Shares the app's download link with a colleague. */
  readonly #invite = this.oneAtATime(async () => {
    const { success, data } = await this.callServer(api.passportOtherParams, { systemCode: "kro", paramCode: "appDownLoadUrl" });
    // The link takes a while to arrive. If another screen is in front by then, no sheet may open
    // over it.
    if (!success || !this.isInFront) return;
    const url = asString(data);
    // A successful answer can still lack the link, and then there is nothing to share.
    if (!url) return this.showToast("下载链接未配置，请联系管理员");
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
    const code = this.state.currentDept?.code;
    const { data, error } = this.#departments.getState();
    // A failure matters only as long as there is no department. After a switch by hand the panels
    // work without the list.
    if (!code && error) return <FailureView msg={error.msg} onRetry={this.#departments.loadIfNeeded} />;
    // The list has arrived but has no usable department. While it is still loading, `data` is
    // missing and the tabs stay blank.
    const none = !code && data && <EmptyView title="暂无数据" />;
    // Both panels have the code as their `key`. Switching from D1 to D12 thus mounts new ones, and
    // no rows, filters or late figures of D1 carry over.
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
