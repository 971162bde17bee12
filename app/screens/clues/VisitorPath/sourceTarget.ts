import { api, screenName, asId } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { Realm } from "@/common/enumType/realms";
import { isSameId } from "@/common/isSameId";
import type { SignedIn } from "@/common/User";
import { activityTarget } from "@/links/activityTarget";
import { articleTarget } from "@/links/articleTarget";
import { educationTarget } from "@/links/educationTarget";
import { liveShowTarget } from "@/links/liveShowTarget";
import { affairsTarget, classicTarget, configuredTarget, namedInsuranceTarget } from "@/links/productTarget";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { ApiResult } from "@/net/call";
import { sourceType } from "@/net/records/sourceType";
import type { ActivityHeader } from "@/net/records/Visitor";

interface Source {
  /** The id in the share. Some screens need a different id, which has to be loaded first. */
  id: string;
  /** Distinguishes the two kinds of products and of articles, for example "PRODUCT_V1". */
  version?: string;
  isOfCenter: boolean;
}

type TargetResult = ApiResult<ScreenToOpen>;
type Target = (source: Source, context: SignedIn) => ScreenToOpen | undefined | Promise<TargetResult>;

/** The functions that return the screen of shared content, by realm. Undefined for content without a screen of its own. */
const targets = byCode<Readonly<Record<Realm, Target | undefined>>>({
  ARTICLE: ({ id, version }, context) =>
    version === "ARTICLE_GENE_WEALTH"
      ? screenToOpen(screenName.SERVICE_WEALTH_DETAIL, { id, context })
      : articleTarget({ id }, context, sourceType.SHARE),
  PRODUCT({ id, version }, context) {
    if (version !== "PRODUCT_V1")
      return loadTarget(api.getProductDetailByOutId({ outId: id }), (product) => classicTarget(product, context));
    const toLayout = ({ templateId }: { templateId?: unknown }) => configuredTarget({ no: id, templateId }, context);
    return loadTarget(api.getProductDetailByProductNo({ no: id }), toLayout, "获取产品模板id失败");
  },
  LM({ id: outId }, context) {
    const { id: userId, entId } = context.user;
    return loadTarget(api.queryLmDetailByOutId({ userId, entId, outId }), (product) => affairsTarget(product, context));
  },
  INS: ({ id: productId }, context) => namedInsuranceTarget({ productId }, context),
  ACTIVITY: ({ id: no }, context) => activityTarget({ no }, context),
  OWNER_CONTENT: ({ id }) => screenToOpen(screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, { data: { id } }),
  TEACH: ({ id }) => loadTarget(api.investorEducationDetail({ id, fromMarketing: true }), (course) => educationTarget(course)),
  LIVE: ({ id, isOfCenter }) => liveShowTarget(id, isOfCenter),
  HEADLINE: ({ id }, context) => screenToOpen(screenName.LEADS_HEADLINE, { context, id }),
  ASSET({ id: value }, context) {
    // A plan doesn't contain its owner. It is the adviser's own if it is in this list.
    return loadTarget(api.getAssetsList({ value: context.user.id, pageSize: 200 }), (plans) => {
      const my = plans.some(({ id }) => isSameId(id, value));
      return screenToOpen(screenName.STRATEGY_DETAIL, { value, api: api.getAssetsDetail, my, ...context });
    });
  },
  MICROMARKETING: (_source, context) => screenToOpen(screenName.LEADS_CARD, context),
  TEACHSERIES: (_source, context) => screenToOpen(screenName.EDUCATION_LIST, { context }),
  CARD: undefined,
  CONTENT: undefined,
  POSTER: undefined,
  PICTURE: undefined,
});

/** Waits for the record that a screen needs. Returns the screen, or the error to show. */
async function loadTarget<Detail>(
  reply: Promise<ApiResult<Detail>>,
  toTarget: (detail: Detail) => ScreenToOpen | undefined,
  refusal?: string,
): Promise<TargetResult> {
  const { success, msg, data } = await reply;
  const target = success && data ? toTarget(data) : undefined;
  if (target) return { success: true, data: target };
  return refusal || !success ? { success: false, msg: refusal ?? msg } : gone;
}

const gone = { success: false, msg: "内容已失效" };

/** Content that exists only once for each adviser, and therefore needs no id. */
const realmsWithoutId = new Set<string>(["MICROMARKETING", "TEACHSERIES"] satisfies Realm[]);

/** Returns whether there is a screen for the shared content. */
export const hasTarget = ({ respondent }: ActivityHeader): boolean => targets[respondent?.realm ?? ""] !== undefined;

/** Returns the screen for the shared content, or the error to show. */
export async function sourceTarget({ respondent, field, association }: ActivityHeader, context: SignedIn): Promise<TargetResult> {
  const { realm = "", entityId } = respondent ?? {};
  const id = asId(entityId);
  if (id === undefined && !realmsWithoutId.has(realm)) return gone;
  const source = { id: String(id), version: field?.value, isOfCenter: association?.realm === "CONTENT" };
  const target = await targets[realm]?.(source, context);
  if (!target) return gone;
  return "success" in target ? target : { success: true, data: target };
}
