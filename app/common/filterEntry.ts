interface ProductDetail {
  /** `entity` is missing if the product couldn't be loaded. */
  entry?: { entity?: unknown } | null;
}

export const filterEntry = {
  /** Returns the items without those whose product couldn't be loaded. `details` contains the products in the order of the items. */
  filterProduct<Item>(details: readonly (ProductDetail | null | undefined)[] | null | undefined, items: readonly Item[] = []): Item[] {
    return items.filter((_, index) => !details || index >= details.length || details[index]?.entry?.entity);
  },
};
