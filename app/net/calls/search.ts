import { v1, type FormRecord, type Paging } from "../call";

interface SearchQuery {
  /** A value of `globalSearchType`. */
  type: number | string;
  queryString: string;
}

export interface SearchSection {
  name: string;
  type: number;
  data: FormRecord[];
  /** There are more matches than the section holds. */
  hasMore: boolean;
  totalCount: number;
}

export const search = {
  searchAll: v1<SearchQuery, SearchSection[]>("/advisor/searchAll3.json"),
  searchSingle: v1<SearchQuery & Paging, FormRecord[]>("/advisor/searchSingle3.json"),
};
