/*
 * Maps names to picture addresses in the folder `blank/`, except for `avatar`, which lies directly
 * in `img/`. The theme has no group of this name, so these addresses are the same with and without
 * it.
 */
import { picture } from "./picture";

export const blank = {
  approval: picture("blank/approval"),
  asset: picture("blank/asset"),
  calendar: picture("blank/calendar"),
  document: picture("blank/document"),
  invest: picture("blank/invest"),
  investor: picture("blank/investor"),
  news: picture("blank/news"),
  product: picture("blank/product"),
  card: picture("blank/card"),
  message: picture("blank/message"),
  order: picture("blank/order"),
  course: picture("blank/course"),
  collection: picture("blank/collection"),
  download: picture("blank/download"),
  history: picture("blank/history"),
  purchase: picture("blank/purchase"),
  avatar: picture("avatar"),
  article: picture("blank/article"),
};
