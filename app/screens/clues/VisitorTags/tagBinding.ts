import { asArray } from "@/common/asArray";
import type { VisitorTag, VisitorTagCategory } from "@/net/records/VisitorTag";

/** The visitor's tags in the order of the categories, withdrawn ones included. */
export const boundTags = (categories: VisitorTagCategory[]): VisitorTag[] =>
  categories.flatMap(({ tags }) => asArray(tags)).filter(({ highlight }) => highlight === true);

/** The categories once the visitor has got the tag, or lost it. */
export const withBinding = (categories: VisitorTagCategory[], id: number, highlight: boolean): VisitorTagCategory[] =>
  categories.map(({ tags, ...category }) => ({
    ...category,
    tags: asArray(tags).map((tag) => (tag.id === id ? { ...tag, highlight } : tag)),
  }));
