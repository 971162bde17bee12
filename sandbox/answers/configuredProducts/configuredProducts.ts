/*
 * Answers the calls for products whose pages are put together from layouts and modules. Layout
 * calls work from a code or layout id, while product calls first find the product through
 * `configuredProduct` and pass it to the builders of values, details and modules. An unknown
 * product is therefore refused in the same way by each of them.
 */
import { enumType } from "@/common/enumType";
import type { configuredProducts as calls } from "@/net/calls/configuredProducts";
import { refuse } from "../../platform/Refusal";
import type { State } from "../../seed";
import { isListed, listedProducts, productBy } from "../../selectors/products";
import { answersFor } from "../answersFor";
import { investmentRow } from "../products/investmentRecord";
import { configuredDetail, configuredValues } from "./configuredRecord";
import { layoutFields, layoutIdOf, layoutModels } from "./productLayouts";
import { factFields, productModule } from "./productModules";

export const configuredProducts = answersFor<typeof calls>({
  getLayoutIdByCode: ({ code = "" }) => ({ layoutId: layoutIdOf(code) || refuse("布局不存在") }),
  getLayoutUi: ({ layoutId }) => layoutFields(layoutId),
  getLayoutConfig: ({ layoutId }, request) => layoutModels(layoutId, request),

  // Each listed product of this kind must have a `no`, because the row takes it without a check.
  getNewProductList: ({ categoryId }, request) =>
    request.rowsPage(
      listedProducts(request.state, enumType.productFirstProperty.INVEST_SERVICE_NEW, categoryId).map((product) => ({
        no: product.no!,
        objContent: configuredValues(product, request.state),
      })),
    ),

  // A hidden product is found and gives false, whereas an unknown one is refused.
  getProductVisibleStatus: ({ no }, { state }) => configuredProduct(state, no).state !== "hidden",
  getAppProductDetailTogether: ({ no }, { state }) => configuredDetail(configuredProduct(state, no), state),
  getProductDetailByProductNo: ({ no }, { state }) => configuredDetail(configuredProduct(state, no), state),
  getProductRecommandDetail({ no }, request) {
    const product = configuredProduct(request.state, no);
    // A product may exist without being listed. It then gets its own refusal, which differs from
    // that for an unknown number.
    return isListed(product) ? investmentRow(product, request) : refuse("产品已下架");
  },
  getAppProductDetail: ({ productNo }, { state }) => configuredValues(configuredProduct(state, productNo), state),
  getServiceModule: ({ no, moduleTypeId }, request) => productModule(configuredProduct(request.state, no), moduleTypeId, request),
  getServiceDetailModuleObj: ({ pageCode }) => factFields(pageCode),
});

function configuredProduct(state: State, requestedNo: unknown) {
  const product = productBy(state, requestedNo);
  // `productBy` can also return a product without a `no`. It is refused like a missing one, so the
  // callers above can count on a product that has its number.
  return product?.no ? product : refuse("产品不存在");
}
