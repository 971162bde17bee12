/*
 * Searches for a text, either with one reply that is divided into sections or page by page among
 * the matches of one type.
 */
import { returnsList, type Paging, v1 } from "../call";
import type { Matches, SearchSection, SearchType } from "../records/SearchSection";

interface SearchQuery {
  type: SearchType;
  queryString: string;
}

export const search = {
  searchAll: returnsList(v1<SearchQuery, SearchSection[]>("/advisor/searchAll3.json")),
  searchSingle: returnsList(v1<SearchQuery & Paging, Matches[SearchType][]>("/advisor/searchSingle3.json")),
};
