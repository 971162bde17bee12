import { createRef } from "react";
import { api, image, screenName } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { NavigatorStyle } from "@/navigation/Navigator";
import type { TeamDept } from "@/net/records/TeamDept";
import { FlatList, KeywordText, Screen, SEARCH_BAR_HEIGHT, SearchBar } from "@/uiKit";
import { MemberRow } from "../parts/MemberRow";
import styles from "./MemberSearch.module.css";

export interface MemberSearchParams {
  /** Whose members are searched, with those of all departments below. */
  currentDept: Pick<TeamDept, "code">;
}

interface State {
  keyWord: string;
  /** What was searched for; nothing once the field has been emptied. */
  searched?: string;
}

/** Finds the members of a department by their name. */
export class MemberSearch extends Screen<MemberSearchParams, State> {
  static override navigatorStyle: NavigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" };

  readonly #list = createRef<FlatListHandle>();

  constructor(props: MemberSearch["props"]) {
    super(props);
    this.state = { ...this.state, keyWord: "" };
    this.inital({ scrollEnabled: false, showHeader: false });
  }

  readonly #type = (keyWord: string) => this.setState(keyWord ? { keyWord } : { keyWord, searched: undefined });

  /** Also without a name: the server then lists them all. */
  readonly #search = (searched: string) => {
    // Clearing the field reports an empty search, too, while the old text still stands here.
    if (searched !== this.state.keyWord) return;
    this.setState({ searched });
    this.#list.current?.refresh();
  };

  override renderHeader() {
    return (
      <SearchBar
        value={this.state.keyWord}
        placeholder="搜索团队成员姓名"
        // Whoever opens a search wants to type.
        // oxlint-disable-next-line jsx-a11y/no-autofocus
        autoFocus
        onChangeText={this.#type}
        onSubmit={this.#search}
        onCancel={() => this.back()}
      />
    );
  }

  override renderHeaderHeight() {
    return SEARCH_BAR_HEIGHT;
  }

  override renderBody() {
    const { searched } = this.state;
    if (searched === undefined) return null;
    return (
      <FlatList
        ref={this.#list}
        api={api.searchTeamMember}
        param={{ name: searched, deptCode: this.props.currentDept.code }}
        isSearch
        scrollToTop
        renderItem={({ item }) => (
          <div className={styles.row}>
            <MemberRow
              member={item}
              name={<KeywordText text={item.name} keyword={searched} />}
              onPress={() => this.showModal(screenName.TEAM_MEMBERINFO, { item })}
              onCall={(mobile) => this.call(mobile)}
            />
          </div>
        )}
        empty={{ source: image.icon.empty, title: "暂无搜索结果" }}
      />
    );
  }
}
