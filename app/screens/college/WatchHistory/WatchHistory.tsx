import { createRef } from "react";
import { api, GlobalNotification, image } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { listOf } from "@/common/listOf";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { watchedCourseTarget } from "@/links/courseTarget";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import { Course, FlatList, HSpaceing, LoadingView, Screen } from "@/uiKit";
import { CheckAllDeleteBar } from "../parts/CheckAllDeleteBar";

interface State {
  isEditing: boolean;
  /** Those that have come so far. */
  rows: WatchedCourse[];
  checked: readonly WatchedCourse["id"][];
  /** What followed the deleted rows is still to come. */
  isRefilling?: boolean;
}

/** The videos and audios that the adviser has played, each with the place where it goes on. */
export class WatchHistory extends Screen<{}, State> {
  readonly #list = createRef<FlatListHandle<WatchedCourse>>();

  constructor(props: WatchHistory["props"]) {
    super(props);
    this.state = { ...this.state, isEditing: false, rows: [], checked: [] };
    this.inital({ scrollEnabled: false });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Whoever leaves a course has stopped at another place.
    this.until(GlobalNotification.addCollegeHomeListener(() => this.#list.current?.renew()));
  }

  readonly #edit = (isEditing: boolean) => this.setState({ isEditing, checked: [] });

  readonly #checkAll = (isChecked: boolean) => this.setState(({ rows }) => ({ checked: isChecked ? rows.map(({ id }) => id) : [] }));

  readonly #check = ({ id }: WatchedCourse) =>
    this.setState(({ checked }) => ({ checked: checked.includes(id) ? checked.filter((other) => other !== id) : [...checked, id] }));

  readonly #delete = this.oneAtATime(async () => {
    const { rows, checked } = this.state;
    const toDeleteIds = rows.map(({ id }) => id).filter((id) => checked.includes(id));
    if (toDeleteIds.length === 0) return this.showToast("请选择要删除的课程");
    if (!(await this.confirm("确定删除选中的课程吗？"))) return;
    const { success } = await this.askServer(api.deletePlayRecord, { toDeleteIds });
    if (!success) return;
    const list = this.#list.current!;
    const left = list.totalData().filter(({ id }) => !toDeleteIds.includes(id));
    this.setState({ isEditing: false, checked: [], rows: left, isRefilling: true });
    list.refresh(left);
    // The rows behind the deleted ones have moved up: the next page would leave some out.
    list.renew();
  });

  override renderHeader() {
    const { isEditing } = this.state;
    const edit = { rightIcon: screenPictures.course.edit, rightLabel: "编辑" };
    return this.headerWith({ ...(isEditing ? { rightTitle: "完成" } : edit), onPressRight: () => this.#edit(!isEditing) });
  }

  override renderBody() {
    const { isEditing, isRefilling, rows, checked } = this.state;
    return (
      <>
        <FlatList
          ref={this.#list}
          api={api.selectPlayRecord}
          formatData={({ list }) => listOf(list)}
          onLoad={(loaded = rows) => this.setState({ rows: loaded, isRefilling: false })}
          canRefresh={!isEditing}
          renderHeader={() => HSpaceing}
          renderItem={({ item }) => (
            <Course
              type="horizontal"
              data={item}
              edit={isEditing}
              enableCheckBox={isEditing}
              checked={checked.includes(item.id)}
              onCheck={() => this.#check(item)}
              onPress={() => this.follow(watchedCourseTarget(item))}
            />
          )}
          renderEmpty={isRefilling ? <LoadingView isVisible /> : undefined}
          empty={{ source: image.blank.history, title: "暂无历史观看" }}
        />
        {isEditing && (
          <CheckAllDeleteBar
            isCheckAll={rows.length > 0 && rows.every(({ id }) => checked.includes(id))}
            checkAll={this.#checkAll}
            onPressDelete={this.#delete}
          />
        )}
      </>
    );
  }
}
