import { textOf } from "@/common/textOf";
import type { AssetsPlan } from "@/net/records/AssetsPlan";

/** The names of the risk levels that a plan suits. */
export const risksOf = ({ riskName }: Pick<AssetsPlan, "riskName">): string[] => textOf(riskName)?.split(",").filter(Boolean) ?? [];
