interface ProductDetail {
  /** `entity` is missing when the product could not be loaded. */
  entry?: { entity?: unknown } | null;
}

export const filterEntry = {
  /** The items without those whose product, at the same place in `details`, failed to load. */
  filterProduct<Item>(details: readonly (ProductDetail | null | undefined)[] | null | undefined, items: readonly Item[] = []): Item[] {
    return items.filter((_, index) => !details || index >= details.length || details[index]?.entry?.entity);
  },
};
