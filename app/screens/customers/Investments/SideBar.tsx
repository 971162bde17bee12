import { countedSides, type InvestmentSide, sideNames } from "@/cards/Invest/investmentSides";
import { api } from "@/common";
import type { Id } from "@/net/records/Id";
import { useQuery } from "@/screen/useQuery";
import { MiniBar } from "@/uiKit";

interface SideBarProps {
  customerId: Id;
  onToggle: (side: InvestmentSide) => void;
}

/** Switches between held and ended investments, and shows the number of each when it has loaded. */
export function SideBar({ customerId, onToggle }: SideBarProps) {
  const { data } = useQuery(() => api.getAdvisorHoldAndEndNum({ value: customerId }));
  const labels = data ? countedSides(data) : sideNames;
  return <MiniBar data={labels} marginHorizontal={60} marginVertical={12} onToggle={(key) => onToggle(key === "1" ? key : "0")} />;
}
