import { picture } from "./picture";

/** Pictures that only one screen shows. They aren't part of `image`. */
export const screenPictures = {
  chat: {
    add: picture("im/add"),
    emotion: picture("im/emotion"),
    emotionDelete: picture("im/emotion-delete"),
    fail: picture("im/fail"),
    invite: picture("im/invite"),
    memberAdd: picture("im/member-add"),
    more: picture("im/more"),
    picture: picture("im/picture"),
    report: picture("im/report"),
    unselected: picture("im/unselected"),
    wechat: picture("im/wechat"),
  },
  shortVideo: {
    add: picture("shortVideo/add"),
    product: picture("shortVideo/product"),
    share: picture("shortVideo/share"),
  },
  product: {
    compare: picture("product/compare"),
    compareAdd: picture("product/compare-add"),
    compareRemove: picture("product/compare-remove"),
    empty: picture("service/empty"),
    fold: picture("service/fold"),
    /** Shown after a fee rate. Pressing the rate opens the table of fees. */
    open: picture("service/open"),
    sendToInvestor: picture("service/send-to-investor"),
    unfold: picture("service/unfold"),
  },
  course: {
    article: picture("college/topic-article"),
    audio: picture("college/topic-audio"),
    cached: picture("college/cached-mark"),
    cannotCache: picture("college/cannot-cache"),
    delete: picture("college/delete"),
    duration: picture("college/duration"),
    edit: picture("college/edit"),
    play: picture("college/topic-play"),
    video: picture("college/topic-video"),
  },
  headline: {
    audioPause: picture("leads/headline/audio-pause"),
    audioPlay: picture("leads/headline/audio-play"),
  },
  relationGraph: {
    empty: picture("marketing/graph"),
    explain: picture("marketing/explain"),
  },
};
