import { enumType } from "@/common/enumType";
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

const { service, education, customer } = enumType.globalSearchType;

/** Parameters that open the search with the results of one kind. */
const sent = { singleSearch: true, onSubmit: true };

export const screens = defineScreens<"search">({
  [screenName.SEARCH]: {
    component: Search,
    example: { isComponent: true },
    examples: {
      services: { ...sent, type: service, queryString: "康" },
      disclosures: { searchDisclosure: true, onSubmit: true, queryString: "稳盈" },
    },
  },
  [screenName.SEARCH_LIST]: {
    component: SearchList,
    example: { ...sent, type: customer, showBackItem: true, queryString: "陈" },
    examples: { education: { ...sent, type: education, showBackItem: true, queryString: "财经" } },
  },
});
