import type { ComponentType } from "react";
import { api, enumType } from "@/common";
import type { SignedIn } from "@/common/User";
import { activityTarget } from "@/links/activityTarget";
import { affairsTarget, classicTarget, configuredTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import type { ApiResult } from "@/net/call";
import type { Activity } from "@/net/records/Activity";
import type { AffairsProduct } from "@/net/records/AffairsProduct";
import type { ArticleSummary } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";
import type { Product } from "@/net/records/Product";
import { loadArticles } from "../loadArticles";
import { ActivityPage, AffairsRow, ServiceRow } from "./rows";

/** A section of the card, with one kind of recommended items. */
export interface Section<Item> {
  title: string;
  /** The kind of the items in the `OwnerEntry` records. Each record stands for one item that the adviser recommends. */
  realm: string;
  /** Shown if the items can't be loaded and the server gives no reason. */
  failure: string;
  readItems: (ids: Id[], context: SignedIn) => Promise<ApiResult<Item[]>>;
  /** Returns the id by which an `OwnerEntry` refers to the item. */
  idOf: (item: Item) => Id;
}

/** A section whose items are chosen on the card itself. */
export interface ChosenSection<Item> extends Section<Item> {
  pickerType: (typeof enumType.type)["kro" | "business" | "activity"];
  Row: ComponentType<{ item: Item }>;
  /** Shows the items in a carousel, from which they can't be deleted by swiping. */
  isCarousel?: true;
  target: (item: Item, context: SignedIn) => ScreenToOpen | undefined;
}

const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;

export const services: ChosenSection<Product> = {
  title: "推荐服务",
  realm: "PRODUCT",
  failure: "投资服务获取失败",
  readItems: (value) => api.productDetailList({ value }, true),
  idOf: ({ firstProperty, no, id }) => (firstProperty === INVEST_SERVICE_NEW ? (no ?? id) : id),
  pickerType: enumType.type.kro,
  Row: ServiceRow,
  target: (item, context) => (item.firstProperty === INVEST_SERVICE_NEW ? configuredTarget : classicTarget)(item, context),
};

export const affairs: ChosenSection<AffairsProduct> = {
  title: "推荐事务",
  realm: "LM",
  failure: "事务服务获取失败",
  readItems: (entProductIds, { user }) => api.getBusinessByIds({ userId: user.id, entId: user.entId, entProductIds }),
  idOf: ({ id }) => id,
  pickerType: enumType.type.business,
  Row: AffairsRow,
  target: affairsTarget,
};

export const activities: ChosenSection<Activity> = {
  title: "推荐活动",
  realm: "ACTIVITY",
  failure: "活动获取失败",
  readItems: (ids) => api.getActivityList({ acNos: ids.map(String) }),
  idOf: ({ no }) => no,
  pickerType: enumType.type.activity,
  Row: ActivityPage,
  isCarousel: true,
  target: activityTarget,
};

/** Articles are chosen on their own pages, not on the card. */
export const articles: Section<ArticleSummary> = {
  title: "推荐资讯",
  realm: "ARTICLE",
  failure: "资讯获取失败",
  readItems: loadArticles,
  idOf: ({ id }) => id,
};
