/*
 * Builds recoloured copies of selected pictures. The function takes a map from picture names to
 * their drawings as text, swaps the brand colour and its lighter tint for those of the given
 * colour, and returns a new map whose keys begin with `themes/`. The input map stays as it is, and
 * pictures outside the list don't appear in the result.
 */
import { lighter, palette } from "../kit/palette.mjs";

/** The pictures that a build with a theme of its own shows in its own colour. */
const names = [
  "share-blue",
  "common/check", "common/check-blue",
  "share/message",
  "user/enterprise-code",
  "activity/calendar",
  "im/selected", "im/unread",
  "tabbar/home-selected", "tabbar/college-selected", "tabbar/investor-selected", "tabbar/service-selected",
  "profile/hand", "profile/lock", "profile/mail", "profile/phone", "profile/team", "profile/volume", "profile/notification",
  "strategy/add-category",
  "investor/mobile", "investor/triangle-blue", "investor/assets", "investor/result", "investor/wallet", "investor/checked",
  "investor/market-clue",
  "discovery/leads", "discovery/strategy",
  "college/plain/like-done",
  "product/expire-time", "product/repayment-plan", "product/user-name", "product/announce", "product/reservation-money",
  "team/department", "team/product-sales", "team/phone",
  "studio/company-introduction", "studio/avatar-picture", "studio/location", "studio/education", "studio/position", "studio/skill",
  "studio/honor", "studio/asset-management", "studio/service-customer", "studio/share-save",
  "login/password", "login/confirm-password", "login/sms-code", "login/picture-code", "login/check",
  "leads/complete", "leads/arrow-down", "leads/tag-add", "leads/next", "leads/list-share",
  "leads/headline/change-module", "leads/headline/product-add", "leads/headline/copy",
  "education/home-video", "education/favour-selected", "education/audio-list-play",
  "workspace/next",
  "card/profile/ground",
];

/** The themed set: the same drawings with `colour` in the place of the brand's. */
export function themed(pictures, colour) {
  // Matches the exact text of the two colours, so any other shade in a drawing stays. The tint is
  // derived from `colour` in the same way as from the brand.
  const inColour = (picture) => picture.replaceAll(palette.brand, colour).replaceAll(lighter(palette.brand), lighter(colour));
  // For example, `share-blue` becomes `themes/share-blue`. A listed name that `pictures` lacks
  // throws here, because `replaceAll` is called on undefined.
  return Object.fromEntries(names.map((name) => [`themes/${name}`, inColour(pictures[name])]));
}
