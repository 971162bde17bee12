import { LeadsAdviserCard } from "./LeadsAdviserCard";
import type { LeadsCardProps } from "./LeadsCardProps";
import { LeadsCompanyCard } from "./LeadsCompanyCard";

interface Props extends LeadsCardProps {
  /** 1 shows the company's card; a yes in any other form doesn't. */
  independent?: number | boolean;
}

/** A business card with who has looked at it. It brings its own data. */
export function LeadsCard({ independent, ...props }: Props) {
  return independent === 1 ? <LeadsCompanyCard {...props} /> : <LeadsAdviserCard {...props} />;
}
