/*
 * Loads the company for the face and the introduction, and separately the adviser, whom the
 * visitors' part needs. The two queries don't wait for each other, so either part can fill in
 * first. A parent reloads both through the `userUpdate` handle.
 */
import { useImperativeHandle } from "react";
import { api } from "@/common";
import { invalidate } from "@/net/liveData";
import { useQuery } from "@/screen/useQuery";
import { WebView } from "@/uiKit";
import { useReload } from "../parts/useReload";
import { AdviserVisitors } from "./AdviserVisitors";
import { CardFrame } from "./CardFrame";
import { CompanyFace } from "./faces";
import { FAILURE, type LeadsCardProps } from "./LeadsCardProps";
import { loadCompany } from "./loaders";

/** The card of an independent adviser, which shows the company instead of the adviser. */
export function LeadsCompanyCard({ ref, expandBusinessCard, toast }: LeadsCardProps) {
  const { data: company, query } = useQuery(loadCompany);
  const { data: adviser, query: adviserQuery } = useQuery(() => api.getMyInfo());
  // This callback belongs to the company's reload. A failed reload of the adviser shows no toast
  // from here.
  const reloadCompany = useReload(query, ({ error }) => error && toast?.(FAILURE));
  const userUpdate = () => {
    // The visitors aren't among the two queries below, so their call has to be invalidated by
    // name, or a reload would leave the old count.
    invalidate("getActivityWechatList");
    return Promise.all([reloadCompany(), adviserQuery.reload()]);
  };
  useImperativeHandle(ref, () => ({ userUpdate }));
  return (
    <CardFrame
      face={<CompanyFace company={company} />}
      visitors={<AdviserVisitors adviser={adviser} />}
      expandBusinessCard={expandBusinessCard}
    >
      {company?.introduce && <WebView type="content" data={{ content: company.introduce }} />}
    </CardFrame>
  );
}
