import { type ReactNode, useRef, useState } from "react";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ApiResult } from "@/net/call";
import { FlatList, SearchStrip } from "@/uiKit";
import type { PickerRow } from "./Choice";
import type { ChoiceQuery } from "./choiceLists";

type LoadRows = (query: ChoiceQuery) => Promise<ApiResult<PickerRow[]>>;

interface SearchableRowsProps {
  list: LoadRows;
  /** Called instead of `list` after the adviser has searched for a text. */
  search?: LoadRows;
  isPaged?: boolean;
  canRefresh?: boolean;
  renderRow: (row: PickerRow) => ReactNode;
}

/** Rows with a search field above them. The current rows stay until the new ones have loaded. */
export function SearchableRows({ list, search = list, isPaged = false, canRefresh = false, renderRow }: SearchableRowsProps) {
  const [keyword, setKeyword] = useState("");
  const [isSearching, setIsSearching] = useState(false);
  const rows = useRef<FlatListHandle>(null);
  const submit = (text: string) => {
    setIsSearching(text !== "");
    rows.current?.refresh();
  };
  return (
    <>
      <SearchStrip value={keyword} placeholder="请输入搜索内容" onChangeText={setKeyword} onSubmit={submit} />
      <FlatList
        ref={rows}
        isSearch
        api={isSearching ? search : list}
        param={{ keyword }}
        shouldLoadMore={isPaged}
        canRefresh={canRefresh}
        scrollToTop
        renderItem={({ item }) => renderRow(item)}
        empty={{ title: "暂无搜索结果" }}
      />
    </>
  );
}
