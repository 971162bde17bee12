/*
 * Maps names to pictures in `search/`, which the theme leaves unchanged.
 */
import { picture } from "./picture";

export const search = {
  defaultInverstorAvator: picture("search/investor-avatar"),
  searchIcon: picture("search/search"),
  clearIcon: picture("search/clear"),
};
