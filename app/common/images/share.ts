/*
 * Maps names to pictures in `share/`, which the theme leaves unchanged.
 */
import { picture } from "./picture";

export const share = {
  friend: picture("share/friend"),
  network: picture("share/network"),
  poster: picture("share/poster"),
};
