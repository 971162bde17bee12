/*
 * Maps names to pictures in `profile/`, where `vol` is the file `version`. The theme replaces them
 * except for `defaultAvatar`.
 */
import { picture } from "./picture";

export const profile = {
  hand: picture("profile/hand"),
  lock: picture("profile/lock"),
  mail: picture("profile/mail"),
  phone: picture("profile/phone"),
  team: picture("profile/team"),
  vol: picture("profile/version"),
  notification: picture("profile/notification"),
  defaultAvatar: picture("profile/default-avatar"),
};
