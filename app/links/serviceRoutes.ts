/*
 * Turns links to services into props for their screens. The detail routes share one path: `detail`
 * reads the id, refuses unusable links, and lets a function from `productTarget` or an inline one
 * build the props. The list route only normalises its parameters: a `type` of "2" becomes [2], and
 * a missing one becomes an empty list, because NaN is filtered out.
 */
import { asId, asString } from "@/common/outsideValues";
import { screenName, type ScreenName } from "@/common/screenName";
import type { ScreenToOpen } from "@/navigation/Navigator";
import { screenToOpen } from "@/navigation/screenToOpen";
import { insuranceProductUrl } from "@/net/links";
import type { Id } from "@/net/records/Id";
import { type ActionRoute, type AdviserInput, isAdviserInput, LinkRefusal, adviserRoute } from "./ActionRoute";
import { affairsTarget, classicTarget, configuredTarget } from "./productTarget";

const { SERVICE_LIST, SERVICE_DETAIL, SERVICE_V2_DETAIL, SERVICE_ONLINEINS, SERVICE_TRANSACTION_DETAIL } = screenName;

/** Creates a route to the page of a service. `key` is the link's parameter with the service's id. */
const detail = (screen: ScreenName, key: string, targetOf: (id: Id, input: AdviserInput) => ScreenToOpen): ActionRoute => ({
  screen,
  subscribe(input) {
    const id = asId(input.data[key]);
    // This check comes before the one for the id, so a link that fails both is refused without the
    // text about the product. It also narrows `input` to the type that `targetOf` requires.
    if (!isAdviserInput(input)) return new LinkRefusal();
    if (id === undefined) return new LinkRefusal("产品不存在");
    // Leaves out the link's raw parameters, so the page gets only the values that `targetOf` has
    // converted.
    const { data: _data, ...others } = input;
    // Only the target's props are used, as the route names its screen itself. The rest of the
    // input comes last and wins over props of the same name.
    return { ...targetOf(id, input).props, ...others };
  },
});

/** Routes to the enterprise's services, for example "action://service/detail?id=20001&newTemplate=1". */
export const serviceRoutes = {
  list: adviserRoute(SERVICE_LIST, ({ data: { id, type }, ...others }) => ({
    data: { id: asId(id), type: [type].flat().map(Number).filter(Boolean) },
    ...others,
  })),
  detail: detail(SERVICE_DETAIL, "id", (id, { data: { name, newTemplate }, context }) =>
    classicTarget({ id, name: asString(name), newTemplate }, context),
  ),
  v2: {
    detail: detail(SERVICE_V2_DETAIL, "no", (no, { data: { templateId, name }, context }) =>
      configuredTarget({ no, templateId, title: name }, context),
    ),
  },
  onLineIns: {
    detail: detail(SERVICE_ONLINEINS, "productId", (id, { context }) =>
      screenToOpen(SERVICE_ONLINEINS, { uri: insuranceProductUrl(id, context) }),
    ),
  },
  transmit: {
    detail: detail(SERVICE_TRANSACTION_DETAIL, "id", (id, { data, context }) => affairsTarget({ id, name: asString(data.name) }, context)),
  },
};
