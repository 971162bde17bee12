import { enumType, screenName, asNumber, asRecord, asString, parseJson } from "@/common";
import { decodeEscapes } from "@/common/decodeEscapes";
import type { BannerObjectType } from "@/common/enumType/banners";
import { byCode } from "@/common/enumType/byCode";
import type { SignedIn } from "@/common/User";
import { activityTarget } from "@/links/activityTarget";
import { articleTarget } from "@/links/articleTarget";
import { courseTarget } from "@/links/courseTarget";
import { educationTarget } from "@/links/educationTarget";
import { liveShowTarget } from "@/links/liveShowTarget";
import { affairsTarget, classicTarget, configuredTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { insuranceProductUrl } from "@/net/links";
import type { Id } from "@/net/records/Id";
import type { productChecks } from "./productChecks";

const { BannerType, productFirstProperty } = enumType;

/** The target of a banner. Most products need a check before their screen opens. */
export interface BannerTarget {
  screen: ScreenToOpen;
  check?: { by: keyof typeof productChecks; id: Id };
}

/** The object that a banner opens, with the details that the banner contains. */
export interface BannerObject {
  id: Id;
  name?: string;
  [detail: string]: unknown;
}

type Route = (object: BannerObject, context: SignedIn) => BannerTarget | undefined;

const product: Route = ({ id, name, firstProperty, property, newTemplate: template }, context) => {
  // In manually entered links, `newTemplate` is a text.
  const newTemplate = String(template) === "0" ? 0 : 1;
  if (Number(firstProperty) === productFirstProperty.INVEST_SERVICE_NEW) {
    return { screen: configuredTarget({ no: id, templateId: property }, context), check: { by: "ownLayout", id } };
  }
  const record = { id, name, newTemplate, categoryProperty: asNumber(property) };
  return { screen: classicTarget(record, context), check: { by: newTemplate ? "newTemplate" : "olderTemplate", id } };
};

const insurance: Route = ({ id }, context) => ({
  screen: screenToOpen(screenName.SERVICE_ONLINEINS, { uri: insuranceProductUrl(id, context) }),
  check: { by: "insurance", id },
});

const affairs: Route = ({ id, name }, context) => ({ screen: affairsTarget({ id, name, outId: String(id) }, context) });

/** Creates a route for objects that need no check. */
const withoutCheck =
  (targetOf: (object: BannerObject, context: SignedIn) => ScreenToOpen | undefined): Route =>
  (object, context) => {
    const screen = targetOf(object, context);
    return screen && { screen };
  };

const article = withoutCheck(({ id }, context) => articleTarget({ id: asNumber(id) }, context));
const activity = withoutCheck(({ id: no, name }, context) => activityTarget({ no, name }, context));
/** Includes the title, because the page shows it before the course has loaded. In a manually entered link, the title is escaped. */
const course = withoutCheck(({ name, title, ...object }) =>
  courseTarget({ ...object, title: name ?? decodeEscapes(asString(title) ?? "") }),
);
const training = withoutCheck(({ id, type }) => educationTarget({ id, type }));
const liveShow = withoutCheck(({ id }) => liveShowTarget(id));

const bank: Route = (_object, context) => ({ screen: screenToOpen(screenName.BANK, { context }) });

/** Creates a route for objects that need more than their id. The other details are stored as JSON in `field` of the banner. */
const withDetails =
  (field: "objParams" | "otherParams", route: Route): Route =>
  ({ id, name, [field]: json }, context) => {
    const details = asRecord(parseJson(json));
    return details && route({ ...details, id, name }, context);
  };

/** Routes by object type, for banners whose object was chosen from a list. */
export const chosenObjects = byCode<Record<BannerObjectType, Route | undefined>>({
  [BannerType.PRODUCT]: withDetails("objParams", product),
  [BannerType.PRODUCT_INS]: insurance,
  [BannerType.PRODUCT_MARKETING]: activity,
  [BannerType.PRODUCT_CONTENT]: article,
  [BannerType.PRODUCT_COURSE]: withDetails("objParams", course),
  [BannerType.PRODUCT_OFFICIAL]: undefined,
  [BannerType.PRODUCT_TRANS]: affairs,
  [BannerType.INVESTOR_TRAINING]: withDetails("otherParams", training),
  [BannerType.LIVE_SHOW]: liveShow,
});

/** Routes by path, for banners with a manually entered link. */
export const typedLinks = byCode({
  productdetails: product,
  serverDetailSub: insurance,
  resourcedetails: activity,
  "discoverAsk.html": activity,
  informationdetails: article,
  institutedetails: course,
  productDetailLM: affairs,
  productDetailInvestTech: withDetails("otherParams", training),
  productDetailLive: liveShow,
  liveshow: liveShow,
  bankChannel: bank,
});
