import { asString } from "@/common/outsideValues";
import type { AssetsPlan } from "@/net/records/AssetsPlan";

/** Returns the names of the risk levels that a plan suits. */
export const risksOf = ({ riskName }: Pick<AssetsPlan, "riskName">): string[] => asString(riskName)?.split(",").filter(Boolean) ?? [];
