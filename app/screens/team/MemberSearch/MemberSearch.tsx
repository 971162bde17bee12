import { api, image, screenName } from "@/common";
import type { TeamDept } from "@/net/records/TeamDept";
import type { TeamMember } from "@/net/records/TeamMember";
import { FlatList, KeywordText, SearchScreen } from "@/uiKit";
import { MemberRow } from "../parts/MemberRow";
import styles from "./MemberSearch.module.css";

export interface MemberSearchParams {
  /** Whose members are searched, with those of all departments below. */
  currentDept: Pick<TeamDept, "code">;
}

/** Finds the members of a department by their name. */
export class MemberSearch extends SearchScreen<MemberSearchParams> {
  protected override readonly placeholder = "搜索团队成员姓名";

  protected override renderFound(name: string) {
    return (
      <FlatList
        ref={this.list}
        api={api.searchTeamMember}
        param={{ name, deptCode: this.props.currentDept.code }}
        isSearch
        scrollToTop
        renderItem={({ item }) => this.#renderMember(item, name)}
        empty={{ source: image.icon.empty, title: "暂无搜索结果" }}
      />
    );
  }

  #renderMember(item: TeamMember, keyword: string) {
    return (
      <div className={styles.row}>
        <MemberRow
          member={item}
          name={<KeywordText text={item.name} keyword={keyword} />}
          onPress={() => this.showModal(screenName.TEAM_MEMBERINFO, { item })}
          onCall={(mobile) => this.call(mobile)}
        />
      </div>
    );
  }
}
