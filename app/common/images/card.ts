/*
 * Takes `iconNext` from the folder `workspace/` and the others from `card/`.
 */
import { picture } from "./picture";

export const card = {
  iconNext: picture("workspace/next"),
  searchbarMessageIcon: picture("card/searchbar/message"),
  search: picture("card/searchbar/search"),
  bgProfile: picture("card/profile/ground"),
};
