import { createRef } from "react";
import { api, GlobalNotification, image, listOf } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { watchedCourseTarget } from "@/links/courseTarget";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import { Course, FlatList, HSpaceing, LoadingView, Screen } from "@/uiKit";
import { CheckAllDeleteBar } from "../parts/CheckAllDeleteBar";
import { Marks } from "../parts/Marks";

interface State {
  /** Those that have come so far. */
  rows: WatchedCourse[];
  /** What followed the deleted rows is still to come. */
  isRefilling?: boolean;
}

/** The videos and audios that the adviser has played, each with the place where it goes on. */
export class WatchHistory extends Screen<{}, State> {
  static override readonly frame = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle<WatchedCourse>>();
  readonly #marks = new Marks<WatchedCourse>(
    this,
    () => this.state.rows,
    ({ id }) => id,
  );

  constructor(props: WatchHistory["props"]) {
    super(props);
    this.state = { ...this.state, rows: [] };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Whoever leaves a course has stopped at another place.
    this.until(GlobalNotification.addCollegeHomeListener(() => this.#list.current?.renew()));
  }

  readonly #delete = this.oneAtATime(async () => {
    const toDeleteIds = (await this.#marks.confirmed("确定删除选中的课程吗？")).map(({ id }) => id);
    if (toDeleteIds.length === 0) return;
    const { success, unsaved } = await this.askServer(api.deletePlayRecord, { toDeleteIds });
    const list = this.#list.current!;
    if (unsaved === "maybe") list.renew();
    if (!success) return;
    const left = list.totalData().filter(({ id }) => !toDeleteIds.includes(id));
    this.setState({ rows: left, isRefilling: true });
    this.#marks.end();
    list.refresh(left);
    // The rows behind the deleted ones have moved up: the next page would leave some out.
    list.renew();
  });

  override renderHeader() {
    return this.headerWith(this.#marks.header);
  }

  override renderBody() {
    const { isRefilling, rows } = this.state;
    const { isOn, isChecked, hasAll, checkAll } = this.#marks;
    return (
      <>
        <FlatList
          ref={this.#list}
          api={api.selectPlayRecord}
          formatData={({ list }) => listOf(list)}
          onLoad={(loaded = rows) => this.setState({ rows: loaded, isRefilling: false })}
          canRefresh={!isOn}
          renderHeader={() => HSpaceing}
          renderItem={({ item }) => (
            <Course
              type="horizontal"
              data={item}
              edit={isOn}
              enableCheckBox={isOn}
              checked={isChecked(item)}
              onCheck={() => this.#marks.check(item)}
              onPress={() => this.follow(watchedCourseTarget(item))}
            />
          )}
          renderEmpty={isRefilling ? <LoadingView isVisible /> : undefined}
          empty={{ source: image.blank.history, title: "暂无历史观看" }}
        />
        {isOn && <CheckAllDeleteBar isCheckAll={hasAll} checkAll={checkAll} onPressDelete={this.#delete} />}
      </>
    );
  }
}
