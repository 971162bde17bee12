import { asArray } from "@/common/asArray";
import type { VisitorTag, VisitorTagCategory } from "@/net/records/VisitorTag";

/** Returns the visitor's tags in the order of the categories, including withdrawn ones. */
export const boundTags = (categories: VisitorTagCategory[]): VisitorTag[] =>
  categories.flatMap(({ tags }) => asArray(tags)).filter(({ highlight }) => highlight === true);

/** Returns the categories after a tag has been added to the visitor or removed. */
export const withBinding = (categories: VisitorTagCategory[], id: number, highlight: boolean): VisitorTagCategory[] =>
  categories.map(({ tags, ...category }) => ({
    ...category,
    tags: asArray(tags).map((tag) => (tag.id === id ? { ...tag, highlight } : tag)),
  }));
