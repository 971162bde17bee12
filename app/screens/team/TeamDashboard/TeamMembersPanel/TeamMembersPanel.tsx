/*
 * Puts a department's statistics and a pinned bar above a list of its members, with an invite
 * button and a filter sheet beside the list. The filters in use live here and go into the list's
 * params. The sheet keeps its own unconfirmed choice and hands it over only on submit, which
 * closes it and reloads the list.
 */
import { useRef, useState } from "react";
import { api, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { TeamMember } from "@/net/records/TeamMember";
import { Button, FlatList } from "@/uiKit";
import { MemberCard } from "./MemberCard";
import { MemberFilter, type MemberQuery } from "./MemberFilter";
import { MemberStatistics } from "./MemberStatistics";
import styles from "./TeamMembersPanel.module.css";

interface Props {
  /** Use it as the panel's `key`, too. Otherwise, the filters and rows of the previous department stay. */
  deptCode: string;
  /** Opens the search among the department's members. */
  onSearch: () => void;
  onMember: (member: TeamMember) => void;
  onCall: (mobile: string) => void;
  /** Shares the app's download link. */
  onInvite: () => void;
}

/** Lists the members of a department, with statistics, a search and filters. */
export function TeamMembersPanel({ deptCode, onSearch, onMember, onCall, onInvite }: Props) {
  // Gives access to the list's `refresh`, which `submit` calls.
  const list = useRef<FlatListHandle>(null);
  // Starts empty, so the first request has the department as its only restriction.
  const [query, setQuery] = useState<MemberQuery>({});
  // Only says whether the sheet is open. The sheet stays mounted while closed, and so remembers a
  // choice that wasn't confirmed.
  const [isFiltering, setFiltering] = useState(false);

  // Confirming "本月新增" for D112 leads to a request with `deptCode: "D112"` and `memberScope: 0`.
  // The new query replaces the old one completely, so filters that were reset disappear from the
  // params.
  const submit = (newQuery: MemberQuery) => {
    setFiltering(false);
    setQuery(newQuery);
    list.current?.refresh();
  };
  return (
    <div className={styles.panel}>
      <FlatList
        ref={list}
        api={api.getMyTeamList}
        param={{ deptCode, ...query }}
        isSearch
        scrollToTop
        head={<MemberStatistics deptCode={deptCode} />}
        renderPinnedHead={() => <ListHead onSearch={onSearch} onFilter={() => setFiltering(true)} />}
        renderItem={({ item, last }) => <MemberCard member={item} isLast={last} onPress={() => onMember(item)} onCall={onCall} />}
        empty={{ title: "暂无成员记录" }}
      />
      <div className={styles.invitation}>
        <Button full onPress={onInvite}>
          邀请使用
        </Button>
      </div>
      <MemberFilter isOpen={isFiltering} onClose={() => setFiltering(false)} onSubmit={submit} />
    </div>
  );
}

/**
 * The pictures have an empty `alt`, so the labels are what gives the two buttons their names, for
 * screen readers as well as for the tests.
 */
const ListHead = ({ onSearch, onFilter }: { onSearch: () => void; onFilter: () => void }) => (
  <div className={styles.head}>
    <h2>团队成员信息</h2>
    <BaseTouchable aria-label="搜索成员" onPress={onSearch}>
      <img src={image.team.search} alt="" />
    </BaseTouchable>
    <i />
    <BaseTouchable aria-label="筛选成员" onPress={onFilter}>
      <img src={image.team.filter} alt="" />
    </BaseTouchable>
  </div>
);
