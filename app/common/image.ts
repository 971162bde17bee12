/*
 * Gathers the app's picture groups into one object and, where the build's theme setting applies,
 * lays the themed pictures over them. The choice is made once, when the module is loaded, and
 * `image` keeps the result. `Images` follows from the default pictures, so it needs no upkeep when
 * a group gains a name.
 */
import { buildConfig, type BuildConfig } from "./buildConfig";
import { background } from "./images/background";
import { blank } from "./images/blank";
import { card } from "./images/card";
import { college } from "./images/college";
import { discovery } from "./images/discovery";
import { education } from "./images/education";
import { icon } from "./images/icon";
import { investor } from "./images/investor";
import { leads } from "./images/leads";
import { login } from "./images/login";
import { marketing } from "./images/marketing";
import { message } from "./images/message";
import { notification } from "./images/notification";
import { profile } from "./images/profile";
import { search } from "./images/search";
import { service } from "./images/service";
import { share } from "./images/share";
import { sign } from "./images/sign";
import { strategy } from "./images/strategy";
import { studio } from "./images/studio";
import { tabs } from "./images/tabs";
import { talent } from "./images/talent";
import { team } from "./images/team";
import { themed } from "./images/themed";

const own = {
  icon,
  share,
  blank,
  background,
  tabs,
  profile,
  notification,
  strategy,
  investor,
  discovery,
  college,
  service,
  team,
  studio,
  login,
  leads,
  sign,
  education,
  marketing,
  card,
  message,
  search,
  talent,
};

export type Images = typeof own;

interface PictureGroup {
  [name: string]: string | PictureGroup;
}

/** Returns a copy of the group, in which the pictures of `others` replace those with the same name. */
function replaced(group: PictureGroup, others: PictureGroup): PictureGroup {
  // Writing to a copy leaves `own` unchanged. Groups that have no replacement are shared with it.
  const result = { ...group };
  for (const [name, other] of Object.entries(others)) {
    const old = result[name];
    // Two groups are merged name by name: a themed `tabs.home.selected` replaces one address, and
    // `tabs.home.normal` stays.
    result[name] = typeof other === "object" && typeof old === "object" ? replaced(old, other) : other;
  }
  return result;
}

export function imagesFor(theme: BuildConfig["theme"]): Images {
  // Merging never removes a name, so the cast holds while the theme replaces pictures with
  // pictures and groups with groups.
  return theme?.apply ? (replaced(own, themed) as Images) : own;
}

/** The addresses of the app's own pictures, by group and name. Those of a single screen are in `screenPictures`. */
export const image = imagesFor(buildConfig.theme);
