/*
 * Shows activities as one plain list or as tabs, depending on which types the server marks as
 * shown. The query holds the filtered types, and `renderBody` chooses the layout from them. With
 * two types it draws three tabs, 全部 first, and with none just the unfiltered rows.
 */
import { api, enumType, image, asArray, screenName, asString } from "@/common";
import type { User } from "@/common/User";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { ActivityRows } from "../parts/ActivityRows";

export interface ActivityListParams {
  title?: string;
  user?: User | null;
  token?: string | null;
}

const SHOWN = 1;

/** The enterprise's activities, with a tab for each type. */
export class ActivityList extends Screen<ActivityListParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #types = this.requiredQuery(loadShownTypes);

  readonly #search = () => this.showModal(screenName.SEARCH, { type: enumType.globalSearchType.activity, singleSearch: true });

  override renderHeader() {
    return this.headerWith({ rightIcon: image.discovery.search, rightLabel: "搜索", onPressRight: this.#search });
  }

  override renderBody() {
    const { data: types } = this.#types;
    if (!types) return null;
    const all = <ActivityRows screen={this} />;
    if (types.length === 0) return all;
    return (
      <TabPages renderTabBar={HeaderTabs} ahead={1}>
        <TabPage tabLabel="全部">{all}</TabPage>
        {types.map(({ id, typeName }) => (
          <TabPage key={id} tabLabel={asString(typeName) ?? "-"}>
            <ActivityRows screen={this} query={{ typeId: id }} />
          </TabPage>
        ))}
      </TabPages>
    );
  }
}

async function loadShownTypes() {
  const reply = await api.getActivityTypeList({});
  // Filters the types here, so `renderBody` sees an empty list when none is shown. The strict
  // comparison also drops a type whose `showStatus` is missing or is the text "1".
  return { ...reply, data: asArray(reply.data).filter(({ showStatus }) => showStatus === SHOWN) };
}
