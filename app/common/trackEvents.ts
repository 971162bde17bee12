import { global } from "./global";

/** The fields of a card's description that events report. */
interface Card {
  title?: { text?: string };
  template?: unknown;
  apps?: unknown[];
  count?: number;
  titles?: { id?: string; text?: string }[];
  action?: string;
  text?: string;
}

interface Named {
  name?: string;
}

/** The fields that callers pass. Each event uses some of them. */
interface Sent {
  config: Card;
  action?: string;
  title?: string;
  position?: number;
  category?: Named[];
  i?: number;
  currentIndex?: { index: number };
  categoryList?: Named[];
  idx?: number;
  selectedCategoryIndex?: number;
}

interface FeedItem {
  media?: string;
  title?: string;
  uri?: string;
  author?: Named;
}

interface MediaItem {
  title?: string;
  entCourseVos?: { title?: string }[];
  courseId?: string | number;
}

interface ServiceItem {
  serviceType: string;
  data: Named & Record<string, unknown>;
}

const productTypeField: Record<string, string> = { INVEST_SERVICE: "property", INS_SERVICE: "categoryId", TRANSACTION_SERVICE: "typeId" };

const noProperties = () => ({});
const cardTitle = ({ config }: Sent) => ({ card_title: config.title?.text });
const chosenCategory = ({ category, currentIndex }: Sent) => ({ content_type: category?.[currentIndex?.index ?? 0]?.name });
const pressedItem = ({ item }: { item: object }) => item;

const feedItem = ({ categoryList, selectedCategoryIndex = 0 }: Sent, item: FeedItem | undefined) => ({
  content_type: categoryList?.[selectedCategoryIndex]?.name,
  circle_content_type: item?.media,
  content_title: item?.title ?? "",
  action: item?.uri ?? "",
  author: item?.author?.name ?? "",
});

/** The interaction events. Each function returns the properties of its event. */
export const trackEvents = {
  splash: ({ action }: Sent) => ({ action }),
  home_search: ({ keyWords }: { keyWords: string }) => ({ search_content: keyWords }),
  home_message: ({ hasNoRead }: { hasNoRead?: boolean }) => ({ unread_status: hasNoRead ? "未读" : "已读" }),

  grid: ({ title, position = 0, action, config }: Sent) => ({
    app_name: title,
    app_position: position + 1,
    action,
    card_title: config.title?.text,
    card_item_numbers: config.apps?.length,
    template: config.template,
    page: global.currentVisibleName,
  }),
  diamondzone: ({ title, position = 0, action, config }: Sent) => ({
    app_name: title,
    app_position: position + 1,
    action,
    template: config.template,
  }),
  diamondzone_all: noProperties,
  cube: ({ action, config, position = 0 }: Sent) => ({
    action,
    card_title: config.title?.text,
    template: config.template,
    app_position: position + 1,
  }),
  carousel: ({ item }: { item?: { url?: string } }) => ({ action: item?.url }),
  adshow: ({ action }: Sent) => ({ action, page: global.currentVisibleName }),
  notification: ({ data, config }: Sent & { data?: unknown[] }) => ({
    card_title: config.title?.text,
    card_item_numbers: data?.length ?? 0,
  }),
  activitynotifcation: ({ isNew, messages }: { isNew?: unknown; messages?: unknown[] }) => ({
    unread_status: isNew,
    card_item_numbers: messages?.length ?? 0,
  }),
  profile: noProperties,
  group: noProperties,

  feeoverview: cardTitle,
  insurancefeeoverview: cardTitle,
  sopoverview_more: cardTitle,
  sopoverview_sign_amount: cardTitle,
  sopoverview_sign_proportion: cardTitle,
  sopoverview_target_amount: cardTitle,
  sopoverview_target_proportion: cardTitle,

  news_type: ({ category, i = 0 }: Sent) => ({ content_type: category?.[i]?.name }),
  news_content: (sent: Sent) => ({ content_title: sent.title, ...chosenCategory(sent), action: sent.action }),
  news_more: chosenCategory,
  headline: ({ action, headline }: Sent & { headline?: { title?: string } }) => ({ action, content_title: headline?.title }),
  shortvideo: ({ config, title }: Sent) => ({ action: config.action, card_title: config.text, content_title: title }),
  shortvideo_more_press: noProperties,

  feed_type: ({ categoryList, idx = 0 }: Sent) => ({ content_type: categoryList?.[idx]?.name }),
  feed_content: (sent: Sent & { data?: FeedItem }) => feedItem(sent, sent.data),
  feed_get_customer: (sent: Sent & { item?: FeedItem }) => feedItem(sent, sent.item),
  feed_shared: noProperties,

  liveshow_content: ({ data, config }: Sent & { data?: { title?: string; liveStatusStr?: string; id?: string | number } }) => ({
    content_title: data?.title,
    live_status: data?.liveStatusStr,
    card_item_numbers: 1,
    card_title: config.title?.text,
    action: data?.id ?? "",
  }),
  liveshow_more: noProperties,
  media_content: ({ item, config }: Sent & { item?: MediaItem }) => ({
    card_title: config.title?.text,
    card_item_numbers: config.count,
    content_title: item?.title,
    media_course_name: item?.entCourseVos?.[0]?.title ?? "-",
    action: item?.courseId ?? "",
  }),
  media_more: noProperties,
  activity: ({ item, config }: Sent & { item?: Named & { no?: string } }) => ({
    content_title: item?.name,
    card_title: config.title?.text,
    card_item_numbers: config.count,
    action: item?.no ?? "",
  }),
  activity_more: noProperties,

  service_type: ({ config, i = 0 }: Sent) => ({ content_type: config.titles?.[i]?.text }),
  service_content: ({ config, item: { data, serviceType } }: Sent & { item: ServiceItem }) => ({
    product_type: data[productTypeField[serviceType] ?? ""] || 0,
    content_title: data.name,
    content_type: config.titles?.find(({ id }) => id === serviceType)?.text,
    action: serviceType,
  }),
  service_more: ({ active }: { active?: { title?: string } }) => ({ content_type: active?.title }),

  wealthnews_item_press: pressedItem,
  wealthnews_more_press: noProperties,
  investmentservice_item_press: pressedItem,
  investmentservice_more_press: noProperties,
  insuranceservice_item_press: pressedItem,
  insuranceservice_more_press: noProperties,
  transactionservice_item_press: pressedItem,
  transactionservice_more_press: noProperties,
  servicegrid_item_press: pressedItem,

  ranks_today: ({ action }: Sent) => ({ action }),
  ranks_card: noProperties,
  ranks_praise: noProperties,
  talent_headline: noProperties,
  talent_praise: noProperties,
  talent_desc: noProperties,
  talent_share_friends: noProperties,
  talent_share_circle: noProperties,
  honorcard_show: noProperties,
  honorcard_share: noProperties,
  atlas_group_long_press: noProperties,
  atlas_user_long_press: noProperties,
  atlas_user_press: noProperties,
} satisfies Record<string, (sent: never) => object>;
