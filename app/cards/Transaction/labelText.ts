import type { AffairsLabel } from "@/net/records/AffairsProduct";

export const labelText = (label: AffairsLabel): string => (typeof label === "string" ? label : label.name) || "-";
