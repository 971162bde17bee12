/*
 * Maps names to picture addresses in a second level of groups, whose files lie partly in
 * `product/` and partly in `service/`. The theme replaces six pictures of `detail`, among them
 * `expireTime` and `username`. Because nested groups are merged, the rest of `detail`, such as
 * `audioPlay`, and the other groups keep their addresses.
 */
import { picture } from "./picture";

export const service = {
  ins: {
    showInsRate: picture("product/show-insurance-rate"),
    hideInsRate: picture("product/hide-insurance-rate"),
  },
  detail: {
    marketingCopy: picture("product/marketing-copy"),
    expireTime: picture("product/expire-time"),
    repaymentPlan: picture("product/repayment-plan"),
    username: picture("product/user-name"),
    mobilephone: picture("product/mobile"),
    collectAccount: picture("product/collect-account"),
    announce: picture("product/announce"),
    reservationMoney: picture("product/reservation-money"),
    audioIcon: picture("service/audio"),
    audioPause: picture("service/audio-pause"),
    audioPlay: picture("service/audio-play"),
  },
  transaction: {
    pdf: picture("product/transaction/pdf"),
    picture: picture("product/transaction/picture"),
    audio: picture("product/transaction/audio"),
    video: picture("product/transaction/video"),
  },
  fortuneNews: {
    empty: picture("service/news/empty"),
  },
  list: {
    rateShow: picture("service/list/rate-show"),
    rateHide: picture("service/list/rate-hide"),
  },
};
