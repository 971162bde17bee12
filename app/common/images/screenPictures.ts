/** Pictures that one screen alone shows, and that have no name in the registry of `image`. */
export const screenPictures = {
  chat: {
    add: new URL("../../../img/im/add.svg", import.meta.url).href,
    emotion: new URL("../../../img/im/emotion.svg", import.meta.url).href,
    emotionDelete: new URL("../../../img/im/emotion-delete.svg", import.meta.url).href,
    fail: new URL("../../../img/im/fail.svg", import.meta.url).href,
    invite: new URL("../../../img/im/invite.svg", import.meta.url).href,
    memberAdd: new URL("../../../img/im/member-add.svg", import.meta.url).href,
    more: new URL("../../../img/im/more.svg", import.meta.url).href,
    picture: new URL("../../../img/im/picture.svg", import.meta.url).href,
    /** The avatar beside pictures. */
    pictureSender: new URL("../../../img/im/picture-sender.svg", import.meta.url).href,
    report: new URL("../../../img/im/report.svg", import.meta.url).href,
    reportClose: new URL("../../../img/im/report-close.svg", import.meta.url).href,
    unselected: new URL("../../../img/im/unselected.svg", import.meta.url).href,
    wechat: new URL("../../../img/im/wechat.svg", import.meta.url).href,
  },
  shortVideo: {
    add: new URL("../../../img/shortVideo/add.svg", import.meta.url).href,
    back: new URL("../../../img/shortVideo/back.svg", import.meta.url).href,
    product: new URL("../../../img/shortVideo/product.svg", import.meta.url).href,
    share: new URL("../../../img/shortVideo/share.svg", import.meta.url).href,
  },
  product: {
    compare: new URL("../../../img/product/compare.svg", import.meta.url).href,
    compareAdd: new URL("../../../img/product/compare-add.svg", import.meta.url).href,
    compareRemove: new URL("../../../img/product/compare-remove.svg", import.meta.url).href,
    empty: new URL("../../../img/service/empty.svg", import.meta.url).href,
    fold: new URL("../../../img/service/fold.svg", import.meta.url).href,
    /** Follows a fee rate that opens its table. */
    open: new URL("../../../img/service/open.svg", import.meta.url).href,
    posterSave: new URL("../../../img/service/poster-save.svg", import.meta.url).href,
    posterShare: new URL("../../../img/service/poster-share.svg", import.meta.url).href,
    sendToInvestor: new URL("../../../img/service/send-to-investor.svg", import.meta.url).href,
    unfold: new URL("../../../img/service/unfold.svg", import.meta.url).href,
  },
  course: {
    article: new URL("../../../img/college/topic-article.svg", import.meta.url).href,
    audio: new URL("../../../img/college/topic-audio.svg", import.meta.url).href,
    cached: new URL("../../../img/college/cached-mark.svg", import.meta.url).href,
    cannotCache: new URL("../../../img/college/cannot-cache.svg", import.meta.url).href,
    delete: new URL("../../../img/college/delete.svg", import.meta.url).href,
    duration: new URL("../../../img/college/duration.svg", import.meta.url).href,
    edit: new URL("../../../img/college/edit.svg", import.meta.url).href,
    play: new URL("../../../img/college/topic-play.svg", import.meta.url).href,
    video: new URL("../../../img/college/topic-video.svg", import.meta.url).href,
  },
  headline: {
    audioPause: new URL("../../../img/leads/headline/audio-pause.svg", import.meta.url).href,
    audioPlay: new URL("../../../img/leads/headline/audio-play.svg", import.meta.url).href,
  },
  relationGraph: {
    empty: new URL("../../../img/marketing/graph.svg", import.meta.url).href,
    explain: new URL("../../../img/marketing/explain.svg", import.meta.url).href,
  },
};
