import { enumType } from "@/common/enumType";
import type { KeyboardType } from "@/components/baseControls/keyboards";
import type { CustomerListQuery } from "@/net/records/CustomerListQuery";
import type { Id } from "@/net/records/Id";

type TagField = "authStatus" | "riskValues" | "sources";
type BoundField = "startSignNum" | "endSignNum" | "startSignAmount" | "endSignAmount";

/** The values of the chosen tags, and the limits as they were typed. Fields that were never changed are missing. */
export type CustomerFilter = { [Field in TagField]?: Id[] } & { [Field in BoundField]?: string };

export interface FilterTag {
  name: string;
  value: Id;
}

export interface TagSection {
  title: string;
  field: TagField;
  tags: readonly FilterTag[];
}

/** Returns the filter's groups of tags. They aren't a constant, because the customer sources are only known after the sign-in. */
export function tagSections(riskLevels: readonly FilterTag[]): TagSection[] {
  const { certification, channel } = enumType.investor;
  return [
    { title: "实名状态", field: "authStatus", tags: Object.values(certification) },
    { title: "风险评测", field: "riskValues", tags: riskLevels },
    { title: "客户来源", field: "sources", tags: Object.values(channel) },
  ];
}

interface RangeSection {
  title: string;
  keyboardType: KeyboardType;
  bounds: readonly { field: BoundField; placeholder: string }[];
}

export const rangeSections: readonly RangeSection[] = [
  {
    title: "投资笔数",
    keyboardType: "integer",
    bounds: [
      { field: "startSignNum", placeholder: "最小笔数" },
      { field: "endSignNum", placeholder: "最大笔数" },
    ],
  },
  {
    title: "投资金额",
    keyboardType: "two-decimals",
    bounds: [
      { field: "startSignAmount", placeholder: "最小金额(万)" },
      { field: "endSignAmount", placeholder: "最大金额(万)" },
    ],
  },
];

/** Selects or deselects a tag. The values stay in the order of the tags. */
export function withTag(filter: CustomerFilter, { field, tags }: TagSection, { value: pressed }: FilterTag): CustomerFilter {
  const chosen = filter[field] ?? [];
  const values = tags.map(({ value }) => value);
  return { ...filter, [field]: values.filter((value) => chosen.includes(value) !== (value === pressed)) };
}

export function filterQuery({ authStatus, sources, riskValues, ...bounds }: CustomerFilter): CustomerListQuery {
  return {
    // Verified and unverified customers together are all customers, so the filter is left out.
    authStatus: authStatus?.length === 2 ? undefined : authStatus?.join(),
    startSignNum: boundOf(bounds.startSignNum),
    endSignNum: boundOf(bounds.endSignNum),
    startSignAmount: boundOf(bounds.startSignAmount),
    endSignAmount: boundOf(bounds.endSignAmount),
    sources: sources?.length ? sources : null,
    riskValues: riskValues?.length ? riskValues : null,
  };
}

/** Returns whether the filter may exclude any customers. */
export const isFilterActive = (filter: CustomerFilter) => Object.values(filterQuery(filter)).some((value) => value != null && value !== "");

/** Returns the whole number at the start of the text. If there is none, returns null, which removes the limit. */
function boundOf(text: string | undefined): number | null | undefined {
  if (text === undefined) return undefined;
  const bound = Number.parseInt(text, 10);
  return Number.isNaN(bound) ? null : bound;
}
