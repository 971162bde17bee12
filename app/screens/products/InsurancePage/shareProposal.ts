import { enumType, asId, asString } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { Screen } from "@/uiKit";

const { SharePage, shareRegisterSource } = enumType;

/** Shares the insurance proposal that the page has created. In both editions customers get a link to a web page. */
export async function shareProposal(screen: Screen, proposal: Record<string, unknown>): Promise<void> {
  const { user } = screen.signedIn;
  const productId = asId(proposal.productId);
  if (productId === undefined) return;
  const share = await screen.startShare();
  if (!share.id) return;

  const title = asString(proposal.productName);
  const planId = asId(proposal.policyId);
  const url = await share.link(SharePage.INS_PROPOSAL, { ...shareOrigin(productId, shareRegisterSource.INS, user), planId });
  const text = `${user.name}为您设计的专属保险计划书，请查阅！`;
  void screen.showShare({ title, text, img: asWebAddress(proposal.minPic), url, options: 1 }, () => {
    void share.record("微信好友", { "respondent.realm": "INS", "respondent.entityId": productId, title });
  });
}
