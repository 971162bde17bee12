import { api, screenName, safeParse } from "@/common";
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
  /** A share names some things by an id that their screens don't know: the server tells the rest. */
  id: string;
  /** "PRODUCT_V1" or "ARTICLE_GENE_WEALTH", where a realm has two kinds of record. */
  version?: string;
  isOfCenter: boolean;
}

type Found = ApiResult<ScreenToOpen>;
type Target = (source: Source, context: SignedIn) => ScreenToOpen | undefined | Promise<Found>;

/** What has no screen of its own has no target. */
const targets = byCode<Readonly<Record<Realm, Target | undefined>>>({
  ARTICLE: ({ id, version }, context) =>
    version === "ARTICLE_GENE_WEALTH"
      ? screenToOpen(screenName.SERVICE_WEALTH_DETAIL, { id, context })
      : articleTarget({ id }, context, sourceType.SHARE),
  PRODUCT({ id, version }, context) {
    if (version !== "PRODUCT_V1") return found(api.getProductDetailByOutId({ outId: id }), (product) => classicTarget(product, context));
    const toLayout = ({ templateId }: { templateId?: unknown }) => configuredTarget({ no: id, templateId }, context);
    return found(api.getProductDetailByProductNo({ no: id }), toLayout, "获取产品模板id失败");
  },
  LM({ id: outId }, context) {
    const { id: userId, entId } = context.user;
    return found(api.queryLmDetailByOutId({ userId, entId, outId }), (product) => affairsTarget(product, context));
  },
  INS: ({ id: productId }, context) => namedInsuranceTarget({ productId }, context),
  ACTIVITY: ({ id: no }, context) => activityTarget({ no }, context),
  OWNER_CONTENT: ({ id }) => screenToOpen(screenName.LEADS_HELPER_TRANSMIT_HISTORY_DETAIL, { data: { id } }),
  TEACH: ({ id }) => found(api.investorEducationDetail({ id, fromMarketing: true }), (course) => educationTarget(course)),
  LIVE: ({ id, isOfCenter }) => liveShowTarget(id, isOfCenter),
  HEADLINE: ({ id }, context) => screenToOpen(screenName.LEADS_HEADLINE, { context, id }),
  ASSET({ id: value }, context) {
    // A plan doesn't say whose it is, the list of the adviser's own does.
    return found(api.getAssetsList({ value: context.user.id, pageSize: 200 }), (plans) => {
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

/** Asks for the record that a screen needs, and says why when it can't be had. */
async function found<Detail>(
  reply: Promise<ApiResult<Detail>>,
  toTarget: (detail: Detail) => ScreenToOpen | undefined,
  refusal?: string,
): Promise<Found> {
  const { success, msg, data } = await reply;
  const target = success && data ? toTarget(data) : undefined;
  if (target) return { success: true, data: target };
  return refusal || !success ? { success: false, msg: refusal ?? msg } : gone;
}

const gone = { success: false, msg: "内容已失效" };

/** Of some kinds the adviser has one for all customers, which needs no id. */
const single = new Set<string>(["MICROMARKETING", "TEACHSERIES"] satisfies Realm[]);

/** Whether what was shared has a screen of its own. */
export const hasTarget = ({ respondent }: ActivityHeader): boolean => targets[respondent?.realm ?? ""] !== undefined;

/** The screen that shows what was shared, or why there is none. */
export async function sourceTarget({ respondent, field, association }: ActivityHeader, context: SignedIn): Promise<Found> {
  const { realm = "", entityId } = respondent ?? {};
  const id = safeParse.id(entityId);
  if (id === undefined && !single.has(realm)) return gone;
  const source = { id: String(id), version: field?.value, isOfCenter: association?.realm === "CONTENT" };
  const target = await targets[realm]?.(source, context);
  if (!target) return gone;
  return "success" in target ? target : { success: true, data: target };
}
