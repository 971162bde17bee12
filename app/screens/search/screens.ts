import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { Search, type SearchParams } from "./Search/Search";
import { SearchList } from "./SearchList/SearchList";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.SEARCH]: SearchParams;
    [screenName.SEARCH_LIST]: SearchParams;
  }
}

export const screens = defineScreens<"search">({
  [screenName.SEARCH]: Search,
  [screenName.SEARCH_LIST]: SearchList,
});
