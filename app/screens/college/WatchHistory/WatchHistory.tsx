/*
 * Lists the courses that the adviser has played and lets them delete several at once. The list
 * loads its own rows and hands them to `state.rows`, from which the selection works. While
 * selecting is active, refreshing is off and each row shows a checkbox.
 */
import { createRef } from "react";
import { api, image, asArray } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { watchedCourseTarget } from "@/links/courseTarget";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Course, FlatList, HSpaceing, Screen } from "@/uiKit";
import { CheckAllDeleteBar } from "../parts/CheckAllDeleteBar";
import { RowSelection } from "../parts/RowSelection";

interface State {
  /** All rows loaded so far. */
  rows: WatchedCourse[];
}

/** The videos and audios that the adviser has played. Each continues where the adviser stopped. */
export class WatchHistory extends Screen<{}, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle<WatchedCourse>>();
  /**
   * Reads the rows through a function because fields are initialized before the constructor has
   * set `rows`, and because the rows change with loading.
   */
  readonly #selection = new RowSelection<WatchedCourse>(
    this,
    () => this.state.rows,
    ({ id }) => id,
  );

  constructor(props: WatchHistory["props"]) {
    super(props);
    // Spreads the state that `super` has left, so that adding `rows` doesn't drop it.
    this.state = { ...this.state, rows: [] };
  }

  readonly #delete = this.oneAtATime(async () => {
    const chosen = await this.#selection.confirmSelection("确定删除选中的课程吗？");
    const toDeleteIds = chosen.map(({ id }) => id);
    // Nothing chosen means no request.
    if (toDeleteIds.length === 0) return;
    const { success } = await this.callServer(api.deletePlayRecord, { toDeleteIds });
    // If the server refuses, both the rows and their ticks stay, so the adviser can try again.
    if (!success) return;
    this.#selection.deselectDeleted(chosen);
    // The ref is null if the list has been unmounted during the request.
    this.#list.current?.removeRows(({ id }) => toDeleteIds.includes(id));
  });

  override renderHeader() {
    return this.headerWith(this.#selection.header);
  }

  override renderBody() {
    // `isChecked` and `checkAll` are called without their object from here on, so they must not
    // depend on `this`.
    const { isActive, isChecked, hasAll, checkAll } = this.#selection;
    return (
      <>
        <FlatList
          ref={this.#list}
          api={api.selectPlayRecord}
          formatData={({ list }) => asArray(list)}
          onLoad={(rows) => rows && this.setState({ rows })}
          canRefresh={!isActive}
          renderHeader={() => HSpaceing}
          renderItem={({ item }) => (
            <Course
              type="horizontal"
              data={item}
              edit={isActive}
              enableCheckBox={isActive}
              checked={isChecked(item)}
              onCheck={() => this.#selection.toggle(item)}
              onPress={() => this.openTarget(watchedCourseTarget(item))}
            />
          )}
          empty={{ source: image.blank.history, title: "暂无历史观看" }}
        />
        {isActive && <CheckAllDeleteBar isCheckAll={hasAll} checkAll={checkAll} onPressDelete={this.#delete} />}
      </>
    );
  }
}
