import { LeadsAdviserCard } from "./LeadsAdviserCard";
import type { LeadsCardProps } from "./LeadsCardProps";
import { LeadsCompanyCard } from "./LeadsCompanyCard";

interface Props extends LeadsCardProps {
  /** Shows the company's card if it is 1, but not if it is `true`. */
  independent?: number | boolean;
}

/** A business card with its visitors. It loads its own data. */
export function LeadsCard({ independent, ...props }: Props) {
  return independent === 1 ? <LeadsCompanyCard {...props} /> : <LeadsAdviserCard {...props} />;
}
