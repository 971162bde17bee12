export const profile = {
  hand: new URL("../../../img/profile/hand.svg", import.meta.url).href,
  lock: new URL("../../../img/profile/lock.svg", import.meta.url).href,
  mail: new URL("../../../img/profile/mail.svg", import.meta.url).href,
  phone: new URL("../../../img/profile/phone.svg", import.meta.url).href,
  team: new URL("../../../img/profile/team.svg", import.meta.url).href,
  vol: new URL("../../../img/profile/volume.svg", import.meta.url).href,
  notification: new URL("../../../img/profile/notification.svg", import.meta.url).href,
  defaultAvatar: new URL("../../../img/profile/default-avatar.svg", import.meta.url).href,
};
