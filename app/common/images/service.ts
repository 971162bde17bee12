export const service = {
  ins: {
    showInsRate: new URL("../../../img/product/show-insurance-rate.svg", import.meta.url).href,
    hideInsRate: new URL("../../../img/product/hide-insurance-rate.svg", import.meta.url).href,
  },
  detail: {
    marketingCopy: new URL("../../../img/product/marketing-copy.svg", import.meta.url).href,
    expireTime: new URL("../../../img/product/expire-time.svg", import.meta.url).href,
    repaymentPlan: new URL("../../../img/product/repayment-plan.svg", import.meta.url).href,
    username: new URL("../../../img/product/user-name.svg", import.meta.url).href,
    mobilephone: new URL("../../../img/product/mobile.svg", import.meta.url).href,
    collectAccount: new URL("../../../img/product/collect-account.svg", import.meta.url).href,
    announce: new URL("../../../img/product/announce.svg", import.meta.url).href,
    reservationMoney: new URL("../../../img/product/reservation-money.svg", import.meta.url).href,
    audioIcon: new URL("../../../img/service/audio.svg", import.meta.url).href,
    audioPause: new URL("../../../img/service/audio-pause.svg", import.meta.url).href,
    audioPlay: new URL("../../../img/service/audio-play.svg", import.meta.url).href,
  },
  transaction: {
    pdf: new URL("../../../img/product/transaction/pdf.svg", import.meta.url).href,
    picture: new URL("../../../img/product/transaction/picture.svg", import.meta.url).href,
    audio: new URL("../../../img/product/transaction/audio.svg", import.meta.url).href,
    video: new URL("../../../img/product/transaction/video.svg", import.meta.url).href,
  },
  fortuneNews: {
    empty: new URL("../../../img/service/news/empty.svg", import.meta.url).href,
  },
  list: {
    rateShow: new URL("../../../img/service/list/rate-show.svg", import.meta.url).href,
    rateHide: new URL("../../../img/service/list/rate-hide.svg", import.meta.url).href,
  },
};
