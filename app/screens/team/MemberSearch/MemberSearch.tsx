/*
 * Adds to the general search screen what is special about members: the placeholder, the request
 * and the look of a result. A searched name leads to a list that calls the API with that name and
 * the department's code. Pressing a member opens the member's screen.
 */
import { CallButton } from "@/cards/PersonPanel/CallButton";
import { PersonPanel } from "@/cards/PersonPanel/PersonPanel";
import { api, screenName, StringFormat } from "@/common";
import type { TeamDept } from "@/net/records/TeamDept";
import type { TeamMember } from "@/net/records/TeamMember";
import { FlatList, KeywordText, SearchScreen } from "@/uiKit";

export interface MemberSearchParams {
  /** The department to search. All departments below it are included. */
  currentDept: Pick<TeamDept, "code">;
}

/** Searches the members of a department by name. */
export class MemberSearch extends SearchScreen<MemberSearchParams> {
  /**
   * The test finds the input field by this text, used as its label.
   */
  protected override readonly placeholder = "搜索团队成员姓名";

  /**
   * The same `name` goes into the request and into the rows as the keyword, so the highlighted
   * text always belongs to the search that is shown.
   */
  protected override renderFound(name: string) {
    return (
      <FlatList
        ref={this.list}
        api={api.searchTeamMember}
        param={{ name, deptCode: this.props.currentDept.code }}
        isSearch
        scrollToTop
        renderItem={({ item, last }) => this.#renderMember(item, name, last)}
        empty={{ title: "暂无搜索结果" }}
      />
    );
  }

  /**
   * The whole record is passed on as `item` when the member is opened.
   */
  #renderMember(item: TeamMember, keyword: string, isLast: boolean) {
    return (
      <PersonPanel
        avatar={item.pictureUrl}
        name={<KeywordText text={item.name} keyword={keyword} />}
        note={StringFormat.convertMobile(item.mobile)}
        isLast={isLast}
        onPress={() => this.showModal(screenName.TEAM_MEMBERINFO, { item })}
        end={<CallButton mobile={item.mobile} onCall={(mobile) => this.call(mobile)} />}
      />
    );
  }
}
