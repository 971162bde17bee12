/*
 * Loads the adviser, derives the managed departments and shows one of them in `DepartmentPages`,
 * which loads the figures itself. The drawer menu, opened from the header, sets `chosen` in the
 * state; until then `#first` decides. The list, the menu and the page all go through
 * `#departments` and `#current`, so they agree on the department.
 */
import { api, image, screenName } from "@/common";
import type { LeftDrawerOptions } from "@/common/notificationChannels";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { DrawerMenu } from "@/screen/services/DrawerMenu";
import { Screen } from "@/uiKit";
import { DepartmentPages } from "./DepartmentPages";
import { type ManagedDepartment, managedDepartments } from "./managedDepartments";
import { productSales } from "./teamFigures";

/** The older version of `TeamDashboard`. Shows managers this month's figures of one department at a time. */
export class OlderDashboard extends Screen<{}, { chosen?: ManagedDepartment }> {
  static override readonly screenOptions: ScreenOptions = { drawerLeft: true, scrollEnabled: false };

  readonly #adviser = this.requiredQuery(() => api.getMyInfo());
  /**
   * The first department in the list when the screen opened. It is shown until the adviser chooses another one, even if the
   * order changes.
   */
  #first?: ManagedDepartment;

  /**
   * The menu comes from a callback, so it is built from the departments known when it is
   * requested. An index without a department, such as 3 in a list of three, keeps the current one.
   */
  readonly #drawer = new DrawerMenu(
    this,
    () => this.#menu(),
    ({ index }) => this.setState({ chosen: this.#departments[index] ?? this.#current }),
  );

  /**
   * Builds new objects on each access, so departments have to be compared by `deptCode`, not by
   * identity.
   */
  get #departments(): ManagedDepartment[] {
    return this.#adviser.data ? managedDepartments(this.#adviser.data) : [];
  }

  get #current(): ManagedDepartment | undefined {
    // `??=` stores the first department as soon as there is one and leaves it alone afterwards. If
    // the list was B, A and a reload returns A, B, the screen stays on B. While the list is empty,
    // nothing is stored and the next access tries again.
    return this.state.chosen ?? (this.#first ??= this.#departments[0]);
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    this.#drawer.onNavigatorEvent(event);
  }

  #menu(): LeftDrawerOptions {
    const options = this.#departments;
    // Gives -1 if there is no current department, so that no entry matches.
    const index = options.findIndex(({ deptCode }) => deptCode === this.#current?.deptCode);
    return { title: "团队列表", options, current: { index } };
  }

  readonly #openDepartment = (): void => {
    // Without a managed department, the press does nothing.
    if (this.#current) this.pushModal(screenName.TEAM_DETAIL, this.#current);
  };

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.investor.switchingClient,
      rightLabel: "团队列表",
      onPressRight: () => this.#drawer.open(),
    });
  }

  override renderBody() {
    if (!this.#adviser.data) return null;
    // The `key` makes React create the pages anew when the department changes, which discards the
    // old figures and keeps a late reply from appearing under the new name. `onRefresh` returns
    // the error of the reload, if any; `DepartmentPages` loads the figures again only if there is
    // none.
    return (
      <DepartmentPages
        key={this.#current?.deptCode}
        department={this.#current}
        onRefresh={async () => (await this.#adviser.reload()).error}
        onFailure={(msg) => this.showErrorToast(msg)}
        onOpenDepartment={this.#openDepartment}
        onOpenSales={(summary) => this.pushModal(screenName.TEAM_SALES, { data: productSales(summary) })}
      />
    );
  }
}
