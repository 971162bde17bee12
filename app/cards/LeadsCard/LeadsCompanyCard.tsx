import { useImperativeHandle } from "react";
import { WebView } from "@/uiKit";
import { CardFrame } from "./CardFrame";
import { CompanyFace } from "./faces";
import { FAILURE, type LeadsCardProps } from "./LeadsCardProps";
import { readCompany, readLikes } from "./readings";
import { useTold } from "./useTold";

/** For an adviser without an enterprise: the company's card. */
export function LeadsCompanyCard({ ref, expandBusinessCard, toast }: LeadsCardProps) {
  const [{ company }, readCompanyAgain] = useTold(readCompany, () => toast?.(FAILURE));
  const [liked, readLikesAgain] = useTold(readLikes);
  useImperativeHandle(ref, () => ({
    userUpdate() {
      void readCompanyAgain();
      void readLikesAgain();
    },
  }));
  return (
    <CardFrame face={<CompanyFace company={company} />} expandBusinessCard={expandBusinessCard} {...liked}>
      {company?.introduce && <WebView type="content" data={{ content: company.introduce }} />}
    </CardFrame>
  );
}
