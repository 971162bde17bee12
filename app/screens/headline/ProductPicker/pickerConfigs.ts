import { entryOf } from "@/cards/SharePageModules/Product/attachedServices";
import { api, enumType } from "@/common";
import type { Id } from "@/net/records/Id";
import type { NewOwnerEntry } from "@/net/records/OwnerEntry";
import type { PickedProduct } from "@/net/records/PickableProduct";
import { type Choice, isAmong } from "./Choice";
import { activities, allProducts, type ChoiceList, productsOf } from "./choiceLists";
import type { PickerConfig } from "./Picker";
import type { ForCard, ForForwarded, ForPage, ForShortVideo, ProductPickerParams } from "./ProductPickerParams";

const { kro, ins, business, activity, morningPaper, forwardAssist, shortVideo, content } = enumType.type;
const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE } = enumType.productFirstProperty;

const shared = {
  unit: "款服务",
  maxCount: ({ maxSelectCount = 1 }: { maxSelectCount?: number }) => maxSelectCount,
  initialChoices: ({ ids = [] }: { ids?: readonly Id[] }): Choice[] => ids.map((id) => ({ id })),
};

/** Returns the product to save. A product that is no longer listed has no `firstProperty`, and is saved as an investment. */
const productOf = ({ id, firstProperty = INVEST_SERVICE }: Choice): PickedProduct => ({ id, firstProperty });

/** Returns the config for a section of the business card, which may stay empty. */
const section = (realm: string, list: ChoiceList): PickerConfig<ForCard> => ({
  ...shared,
  ...list,
  mayBeEmpty: () => true,
  save(chosen) {
    const entryIn = (choice: Choice) => ({ ...entryOf(productOf(choice)), entity: { realm, entityId: choice.id }, position: "LEADS" });
    return api.marketingPageAddService({ realm, entry: chosen.map(entryIn) });
  },
});

const entriesIn = (place: Pick<NewOwnerEntry, "position" | "positionEntity">, chosen: readonly Choice[]): NewOwnerEntry[] =>
  chosen.map((choice) => ({ ...place, ...entryOf(productOf(choice)) }));

const attached = {
  ...shared,
  ...allProducts,
  followsList: true,
  initialChoices: ({ addIds = [] }: ForPage | ForForwarded) => addIds,
  mayBeEmpty: ({ minSelectCount }: ForPage | ForForwarded) => minSelectCount === 0,
};

/** Returns the config for the services below a morning paper or an article. */
const below = (realm: string): PickerConfig<ForPage> => ({
  ...attached,
  save(chosen, { entityId }) {
    const place = { position: "ARTICLE", positionEntity: { realm, entityId } };
    return api.setOwnerEntryBatchArticle({ ...place, entry: entriesIn(place, chosen) });
  },
});

const belowForwarded: PickerConfig<ForForwarded> = {
  ...attached,
  save(chosen) {
    const place = { position: "OWNER_CONTENT" };
    return api.saveOwnerEntryBatchContent({ ...place, entry: entriesIn(place, chosen) });
  },
};

const belowVideo: PickerConfig<ForShortVideo> = {
  ...shared,
  ...allProducts,
  mayBeEmpty: () => false,
  async save([product], { ids = [], realm: entCourseId }, { id: faId, entId }) {
    // An unchanged product needs no call.
    if (isAmong(shared.initialChoices({ ids }), product!)) return { success: true };
    const { id: productNo, firstProperty } = productOf(product!);
    return api.courseAddProduct({ entCourseId, firstProperty, productNo, faId, entId });
  },
};

export const pickerConfigs: Readonly<Record<ProductPickerParams["type"], PickerConfig<ProductPickerParams>>> = {
  [kro]: section("PRODUCT", productsOf(INVEST_SERVICE)),
  [ins]: section("INS", productsOf(INS_SERVICE)),
  [business]: section("LM", productsOf(TRANSACTION_SERVICE)),
  [activity]: { ...section("ACTIVITY", activities), title: "添加活动", unit: "个活动" },
  [morningPaper]: below("HEADLINE"),
  [forwardAssist]: belowForwarded,
  [shortVideo]: belowVideo,
  [content]: { ...below("ARTICLE"), mayBeEmpty: () => true },
};
