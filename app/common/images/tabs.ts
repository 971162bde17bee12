/*
 * Pairs the normal and the selected picture of each tab. `course` shows the same files as
 * `college`, and `discovery` the same as `home`. The theme replaces only `selected`, and has
 * nothing for `studio`, whose two pictures stay as they are.
 */
import { picture } from "./picture";

export const tabs = {
  home: {
    normal: picture("tabbar/home-normal"),
    selected: picture("tabbar/home-selected"),
  },
  college: {
    normal: picture("tabbar/college-normal"),
    selected: picture("tabbar/college-selected"),
  },
  course: {
    normal: picture("tabbar/college-normal"),
    selected: picture("tabbar/college-selected"),
  },
  investor: {
    normal: picture("tabbar/investor-normal"),
    selected: picture("tabbar/investor-selected"),
  },
  discovery: {
    normal: picture("tabbar/home-normal"),
    selected: picture("tabbar/home-selected"),
  },
  service: {
    normal: picture("tabbar/service-normal"),
    selected: picture("tabbar/service-selected"),
  },
  studio: {
    normal: picture("tabbar/studio-normal"),
    selected: picture("tabbar/studio-selected"),
  },
};
