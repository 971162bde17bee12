import { createRef, type ReactNode } from "react";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { SEARCH_BAR_HEIGHT, SearchBar } from "@/components/SearchBar/SearchBar";
import { Screen } from "../Screen";

interface SearchState {
  keyword: string;
  /** What was searched for; nothing once the field has been emptied. */
  searched?: string;
}

/** Finds records by a text, with the field in the place of the header. */
export abstract class SearchScreen<Params> extends Screen<Params, SearchState> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly frame = { scrollEnabled: false, showHeader: false };

  /** Of the list that shows what was found: it asks again with every search. */
  protected readonly list = createRef<FlatListHandle>();
  protected abstract readonly placeholder: string;
  protected abstract renderFound(searched: string): ReactNode;

  constructor(props: SearchScreen<Params>["props"]) {
    super(props);
    this.state = { ...this.state, keyword: "" };
  }

  readonly #type = (keyword: string) => this.setState(keyword ? { keyword } : { keyword, searched: undefined });

  /** Also without a text: the server then lists them all. */
  readonly #search = (searched: string) => {
    // Clearing the field reports an empty search, too, while the old text still stands here.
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
        // Whoever opens a search wants to type.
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
