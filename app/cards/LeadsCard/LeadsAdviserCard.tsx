/*
 * Loads the adviser and fills the card frame with face, visitors and contact details. Until the
 * data arrives, face and visitors are drawn without a user and the details are left out. A parent
 * refreshes the card through userUpdate on the ref.
 */
import { useImperativeHandle } from "react";
import type { User } from "@/common/User";
import { invalidate } from "@/net/liveData";
import { useQuery } from "@/screen/useQuery";
import { filledRows, introductionRows, type DetailRow } from "../MarketingPageCard/more/contactRows";
import { DetailRows } from "../MarketingPageCard/more/DetailRows";
import { useReload } from "../parts/useReload";
import { AdviserVisitors } from "./AdviserVisitors";
import { CardFrame } from "./CardFrame";
import { AdviserFace } from "./faces";
import { FAILURE, type LeadsCardProps } from "./LeadsCardProps";
import { loadAdviser } from "./loaders";

/** The card of an adviser who belongs to an enterprise. */
export function LeadsAdviserCard({ ref, expandBusinessCard, toast }: LeadsCardProps) {
  const { data: user, query } = useQuery(loadAdviser);
  // A reload that ends in an error shows the failure message, provided that the parent passed a
  // toast.
  const reload = useReload(query, ({ error }) => error && toast?.(FAILURE));
  const userUpdate = () => {
    invalidate("getActivityWechatList");
    return reload();
  };
  // Without a dependency list the handle is renewed on every render, so userUpdate calls the
  // current reload.
  useImperativeHandle(ref, () => ({ userUpdate }));
  return (
    <CardFrame face={<AdviserFace user={user} />} visitors={<AdviserVisitors adviser={user} />} expandBusinessCard={expandBusinessCard}>
      {user && <DetailRows rows={detailsOf(user)} toast={toast} />}
    </CardFrame>
  );
}

/** Returns the rows of the unfolded card. */
export const detailsOf = (user: Partial<User>): DetailRow[] =>
  filledRows([
    ["手机号码", user.mobile, "拨打"],
    ["微信", user.weChatID, "复制"],
    ["邮箱", user.email, "复制"],
    ["公司", user.enterpirseName, "复制"],
    ["公司地址", user.enterpirseAddress || user.companyData?.address, "复制"],
    ...introductionRows(user),
  ]);
