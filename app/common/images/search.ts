export const search = {
  defaultInverstorAvator: new URL("../../../img/search/investor-avatar.svg", import.meta.url).href,
  searchIcon: new URL("../../../img/search/search.svg", import.meta.url).href,
  clearIcon: new URL("../../../img/search/clear.svg", import.meta.url).href,
};
