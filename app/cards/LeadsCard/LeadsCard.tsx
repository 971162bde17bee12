import { LeadsAdviserCard } from "./LeadsAdviserCard";
import type { LeadsCardProps } from "./LeadsCardProps";
import { LeadsCompanyCard } from "./LeadsCompanyCard";

interface Props extends LeadsCardProps {
  /** 1 shows the company's card. Any other value, even `true`, shows the adviser's. */
  independent?: number | boolean;
}

/** A business card with its visitors. It loads its own data. */
export function LeadsCard({ independent, ...props }: Props) {
  return independent === 1 ? <LeadsCompanyCard {...props} /> : <LeadsAdviserCard {...props} />;
}
