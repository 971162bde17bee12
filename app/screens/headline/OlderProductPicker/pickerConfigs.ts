/*
 * Describes three variants of the product picker as data. Each combines a source of rows with
 * rules for the selection and a function that saves it. The sources turn differing server records
 * into the same `id`, `name` and `note`, and `entryIn` turns chosen rows back into the entries
 * that the server takes.
 */
import { api } from "@/common";
import { normalizeReply } from "@/net/normalizeReply";
import type { Id } from "@/net/records/Id";
import type { Choice } from "../ProductPicker/Choice";
import type { ChoiceList } from "../ProductPicker/choiceLists";
import type { PickerConfig } from "../ProductPicker/Picker";
import type { PickingOne, PickingSeveral } from "./OlderProductPickerParams";

/** The limit includes products that are already recommended. */
const MAX_PRODUCTS = 3;

const listOptions = { isPaged: true, canRefresh: true };

const investments: ChoiceList = {
  ...listOptions,
  // The keyword becomes `productName`; the rest of the query goes to the server unchanged.
  async list({ keyword: productName, ...page }) {
    const { data, ...reply } = await api.getProductList({ productName, ...page });
    // `||` also replaces empty strings: a row with the name "" and the `productName` "月月盈" shows
    // "月月盈".
    const rows = data?.map(({ id, name, productName: other, productCategoryName, productLightSpot }) => ({
      id,
      name: name || other,
      note: productCategoryName || productLightSpot || "-",
    }));
    return { ...reply, data: rows };
  },
};

const insurances: ChoiceList = {
  ...listOptions,
  async list({ keyword: productName, ...page }, { entId }) {
    // The rows are one level deeper here, in `content`. Without it, `data` stays undefined.
    const { data, ...reply } = normalizeReply(await api.searchProductAvailable({ entId, productName, ...page }));
    const rows = data?.content?.map(({ productId: id, productName: name, productLightSpot }) => ({
      id,
      name,
      note: productLightSpot || "-",
    }));
    return { ...reply, data: rows };
  },
};

/**
 * The first call fixes the position and realm, so that the result can be passed to `map`.
 */
const entryIn =
  (position: string, realm = "PRODUCT") =>
  ({ id: entityId }: Choice) => ({ position, entity: { realm, entityId } });

/**
 * Only the id is known before the list has loaded.
 */
const choiceOf = (id: Id): Choice => ({ id });

const several = {
  unit: "个推荐服务",
  maxCount: () => MAX_PRODUCTS,
  locked: ({ ids = [] }: PickingSeveral) => ids.map(choiceOf),
  initialChoices: ({ selectProductIds = [] }: PickingSeveral) => selectProductIds.map(choiceOf),
};

/** Picks the products that the adviser recommends on their own page. */
export const recommended: PickerConfig<PickingSeveral> = {
  ...investments,
  ...several,
  mayBeEmpty: () => false,
  save: (chosen) => api.saveOwnerEntryBatch({ entry: chosen.map(entryIn("LEADS")) }),
};

/** Picks the insurances below an article. */
export const articleInsurances: PickerConfig<PickingSeveral> = {
  ...insurances,
  ...several,
  // Saving an empty list is allowed here, so an article can end up without insurances.
  mayBeEmpty: () => true,
  save: (chosen) => api.saveOwnerEntryBatchINS({ entry: chosen.map(entryIn("ARTICLE_INS", "INS")) }),
};

export const single: PickerConfig<PickingOne> = {
  ...investments,
  unit: "个推荐服务",
  maxCount: () => 1,
  // Compares with undefined, so that an id of 0 would still count as a selection.
  initialChoices: ({ id }) => (id === undefined ? [] : [{ id }]),
  mayBeEmpty: () => false,
  // The `!` relies on `mayBeEmpty` being false: a save needs one chosen product.
  save: ([product], _params, { id: userId }) => api.saveOwnerEntry(entryIn("ARTICLE")(product!), userId),
};
