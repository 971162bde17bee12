import type { ReactNode } from "react";
import type { ApiResult } from "@/net/call";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen, Setting } from "@/uiKit";

interface Choice {
  name: string;
  value: string;
}

export interface CalendarSelectParams {
  /** Loads the items. False if they are in `data`. */
  api: ((query: never) => Promise<ApiResult<Choice[]>>) | false;
  data?: Choice[];
  empty?: { title: string };
  renderItem?: (entry: { item: Choice; index: number }) => ReactNode;
  onSelect?: (item: Choice) => void;
}

/** Lets the adviser pick an item from a list, and passes it to `onSelect`. */
export class CalendarSelect extends Screen<CalendarSelectParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  #pick(item: Choice): void {
    this.props.onSelect?.(item);
    this.back();
  }

  override renderBody() {
    const { api, data, empty, renderItem } = this.props;
    return (
      <FlatList
        api={api}
        mock={!api}
        data={data}
        empty={empty}
        renderItem={
          renderItem ??
          (({ item }) => (
            <Setting type="button" item={{ name: item.name }} indicator={{ visible: false }} onPress={() => this.#pick(item)} />
          ))
        }
      />
    );
  }
}
