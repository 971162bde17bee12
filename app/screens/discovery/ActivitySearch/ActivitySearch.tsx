import { createRef } from "react";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { NavigatorStyle } from "@/navigation/Navigator";
import { Screen, SEARCH_BAR_HEIGHT, SearchBar } from "@/uiKit";
import { ActivityRows } from "../parts/ActivityRows";

export interface ActivitySearchParams {
  /** Stands in the field at first. */
  queryString?: string;
  /** The search is a part of another screen, which `onCancel` tells that it has been given up. */
  isComponent?: boolean;
  onCancel?: () => void;
}

interface State {
  keyword: string;
  /** What was searched for; nothing once the field has been emptied. */
  searched?: string;
}

/** Finds activities by their name. */
export class ActivitySearch extends Screen<ActivitySearchParams, State> {
  static override navigatorStyle: NavigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" };

  readonly #list = createRef<FlatListHandle>();

  constructor(props: ActivitySearch["props"]) {
    super(props);
    this.state = { ...this.state, keyword: props.queryString ?? "" };
    this.inital({ scrollEnabled: false, showHeader: false });
  }

  readonly #type = (keyword: string) => this.setState(keyword ? { keyword } : { keyword, searched: undefined });

  /** Also without a name: the server then lists them all. */
  readonly #search = (searched: string) => {
    // Clearing the field reports an empty search, too, while the old text still stands here.
    if (searched !== this.state.keyword) return;
    this.setState({ searched });
    this.#list.current?.refresh();
  };

  readonly #cancel = () => {
    const { isComponent, onCancel } = this.props;
    if (isComponent) onCancel?.();
    this.back();
  };

  override renderHeader() {
    return (
      <SearchBar
        value={this.state.keyword}
        placeholder="搜索活动"
        // Whoever opens a search wants to type.
        // oxlint-disable-next-line jsx-a11y/no-autofocus
        autoFocus
        onChangeText={this.#type}
        onSubmit={this.#search}
        onCancel={this.#cancel}
      />
    );
  }

  override renderHeaderHeight() {
    return SEARCH_BAR_HEIGHT;
  }

  override renderBody() {
    const { searched } = this.state;
    return searched !== undefined && <ActivityRows ref={this.#list} screen={this} query={{ name: searched }} />;
  }
}
