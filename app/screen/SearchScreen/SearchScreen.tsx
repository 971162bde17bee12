import { createRef, type ReactNode } from "react";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { SEARCH_BAR_HEIGHT, SearchBar } from "@/components/SearchBar/SearchBar";
import { Screen } from "../Screen";
import type { ScreenOptions } from "../ScreenOptions";

interface SearchState {
  keyword: string;
  /** The text of the last search. Missing once the field has been cleared. */
  searched?: string;
}

/** Searches records by text, with the search field in place of the header. */
export abstract class SearchScreen<Params> extends Screen<Params, SearchState> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showHeader: false };

  /** The ref of the list of results, which is refreshed at every search. */
  protected readonly list = createRef<FlatListHandle>();
  protected abstract readonly placeholder: string;
  protected abstract renderFound(searched: string): ReactNode;

  constructor(props: SearchScreen<Params>["props"]) {
    super(props);
    this.state = { ...this.state, keyword: "" };
  }

  readonly #type = (keyword: string) => this.setState(keyword ? { keyword } : { keyword, searched: undefined });

  /** Searches for an empty text, too: the server then returns all records. */
  readonly #search = (searched: string) => {
    // Ignores the empty text that the field submits when it is cleared. `keyword` still has the old text at that moment.
    if (searched !== this.state.keyword) return;
    this.setState({ searched });
    this.list.current?.refresh();
  };

  protected cancel(): void {
    this.back();
  }

  override renderHeader() {
    return (
      <SearchBar
        value={this.state.keyword}
        placeholder={this.placeholder}
        // The adviser opens this screen to type.
        // oxlint-disable-next-line jsx-a11y/no-autofocus
        autoFocus
        onChangeText={this.#type}
        onSubmit={this.#search}
        onCancel={() => this.cancel()}
      />
    );
  }

  override renderHeaderHeight() {
    return SEARCH_BAR_HEIGHT;
  }

  override renderBody() {
    const { searched } = this.state;
    return searched !== undefined && this.renderFound(searched);
  }
}
