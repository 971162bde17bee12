import { enumType, screenName, safeParse } from "@/common";
import { decodeEscapes } from "@/common/decodeEscapes";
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

/** What a banner leads to. A product's screen has a check that comes first. */
export interface BannerTarget {
  screen: ScreenToOpen;
  check?: { by: keyof typeof productChecks; id: Id };
}

/** What a banner names, with all that it says of it. */
export interface BannerObject {
  id: Id;
  name?: string;
  [detail: string]: unknown;
}

type Route = (object: BannerObject, context: SignedIn) => BannerTarget | undefined;

const product: Route = ({ id, name, firstProperty, property, newTemplate: template }, context) => {
  // A typed link says it as text.
  const newTemplate = String(template) === "0" ? 0 : 1;
  if (Number(firstProperty) === productFirstProperty.INVEST_SERVICE_NEW) {
    return { screen: configuredTarget({ no: id, templateId: property }, context), check: { by: "ownLayout", id } };
  }
  const record = { id, name, newTemplate, categoryProperty: safeParse.number(property) };
  return { screen: classicTarget(record, context), check: { by: newTemplate ? "newTemplate" : "olderTemplate", id } };
};

const insurance: Route = ({ id }, context) => ({
  screen: screenToOpen(screenName.SERVICE_ONLINEINS, { uri: insuranceProductUrl(id, context) }),
  check: { by: "insurance", id },
});

const affairs: Route = ({ id, name }, context) => ({ screen: affairsTarget({ id, name, outId: String(id) }, context) });

/** For what opens without a check. */
const leadsTo =
  (targetOf: (object: BannerObject, context: SignedIn) => ScreenToOpen | undefined): Route =>
  (object, context) => {
    const screen = targetOf(object, context);
    return screen && { screen };
  };

const article = leadsTo(({ id }, context) => articleTarget({ id: safeParse.number(id) }, context));
const activity = leadsTo(({ id: no, name }, context) => activityTarget({ no, name }, context));
/** Its page shows the title before the course has come. A typed link has that in escapes. */
const course = leadsTo(({ name, title, ...object }) =>
  courseTarget({ ...object, title: name ?? decodeEscapes(safeParse.text(title) ?? "") }),
);
const training = leadsTo(({ id, type }) => educationTarget({ id, type }));
const liveShow = leadsTo(({ id }) => liveShowTarget(id));

const bank: Route = (_object, context) => ({ screen: screenToOpen(screenName.BANK, { context }) });

/** For what can't be told from the id alone: the rest stands in one of the banner's fields, as JSON. */
const withDetails =
  (field: "objParams" | "otherParams", route: Route): Route =>
  ({ id, name, [field]: json }, context) => {
    const details = safeParse.jsonRecord(json);
    return details && route({ ...details, id, name }, context);
  };

/** By the kind of an object that was chosen from a list. */
export const chosenObjects: Readonly<Record<string, Route>> = {
  [BannerType.PRODUCT]: withDetails("objParams", product),
  [BannerType.PRODUCT_INS]: insurance,
  [BannerType.PRODUCT_MARKETING]: activity,
  [BannerType.PRODUCT_CONTENT]: article,
  [BannerType.PRODUCT_COURSE]: withDetails("objParams", course),
  [BannerType.PRODUCT_TRANS]: affairs,
  [BannerType.INVESTOR_TRAINING]: withDetails("otherParams", training),
  [BannerType.LIVE_SHOW]: liveShow,
};

/** By the path of a typed link. */
export const typedLinks: Readonly<Record<string, Route>> = {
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
};
