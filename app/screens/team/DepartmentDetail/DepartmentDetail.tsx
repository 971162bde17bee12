import { createRef } from "react";
import { api, asArray, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { DepartmentSales } from "@/net/records/TeamDept";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, MiniBar, Screen } from "@/uiKit";
import { SalesCard } from "./SalesCard";
import styles from "./DepartmentDetail.module.css";

export interface DepartmentDetailParams {
  /** The department's name. */
  title: string;
  deptCode: string;
}

const sides = { empList: "员工", deptList: "部门" } as const;

type Side = keyof typeof sides;

/** Shows what each employee of a department, or each department below it, has signed this month. */
export class DepartmentDetail extends Screen<DepartmentDetailParams, { cur: Side }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();

  constructor(props: DepartmentDetail["props"]) {
    super(props);
    this.state = { ...this.state, cur: "empList" };
  }

  /** Opens a tab, or refreshes its list if it is open already. */
  #show(cur: Side): void {
    if (cur === this.state.cur) this.#list.current?.refresh();
    else this.setState({ cur });
  }

  #open({ name: title, deptCode }: DepartmentSales): void {
    this.pushModal(screenName.TEAM_DETAIL, { title, deptCode });
  }

  override renderBody() {
    const { cur } = this.state;
    // The props of both lists. Each list also has a `key` of its own, so that it never shows rows of the other list.
    const list = {
      ref: this.#list,
      api: api.getMyTeamDept,
      param: { deptCode: this.props.deptCode },
      empty: { title: "暂无数据" },
    };
    return (
      <div className={styles.page}>
        <MiniBar
          data={sides}
          marginHorizontal={60}
          marginVertical={12}
          onToggle={(key) => this.#show(key === "deptList" ? key : "empList")}
        />
        {cur === "empList" ? (
          <FlatList key={cur} {...list} formatData={(team) => asArray(team?.empList)} renderItem={({ item }) => <SalesCard row={item} />} />
        ) : (
          <FlatList
            key={cur}
            {...list}
            formatData={(team) => asArray(team?.deptList)}
            renderItem={({ item }) => <SalesCard row={item} members={item.members ?? 0} onPress={() => this.#open(item)} />}
          />
        )}
      </div>
    );
  }
}
