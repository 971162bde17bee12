export const card = {
  iconNext: new URL("../../../img/workspace/next.svg", import.meta.url).href,
  searchbarMessageIcon: new URL("../../../img/card/searchbar/message.svg", import.meta.url).href,
  search: new URL("../../../img/card/searchbar/search.svg", import.meta.url).href,
  bgProfile: new URL("../../../img/card/profile/ground.svg", import.meta.url).href,
};
