/*
 * Shares a product over WeChat either as a link card or as a mini program card. The kind is
 * settled first, and all that a link needs is fetched before anything is shown. Both ways end in
 * the same record of the share.
 */
import { enumType, env } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { User } from "@/common/User";
import { lacksMiniProgram } from "@/components/Share/miniProgramPage";
import { shareLink } from "@/components/Share/shareLink";
import { shareMiniProgram } from "@/components/Share/shareMiniProgram";
import { api } from "@/net/api";
import { formEncoding } from "@/net/http/formEncoding";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { Screen } from "@/uiKit";
import { linkFields, MINI_PROGRAM_PAGE, miniProgramFields, recordFields, type SharedProduct } from "../sharing/configuredShare";

interface Sending {
  product: SharedProduct;
  user: User;
  share: StartedShare;
  screen: Pick<Screen, "isInFront" | "showToast">;
}

/** Sends a product to a WeChat friend and records the share, unless the adviser has opened another screen meanwhile. */
export async function sendProduct(sending: Sending): Promise<void> {
  const { product, share, screen } = sending;
  // The mini program check is skipped where `env.isPlexa` already demands a link.
  const needsLink = env.isPlexa || (await lacksMiniProgram());
  const link = needsLink ? await linkCard(sending) : undefined;
  // This check follows the last await, so that a screen opened during the requests above still
  // stops the share. Moved further up, it would miss those that open while the link is being made.
  if (!screen.isInFront) return;
  if (link) shareLink(link);
  else sendCard(sending);
  // Not awaited, so the caller doesn't wait for the record.
  void share.record("微信好友", recordFields(product));
}

async function linkCard({ product, user, share }: Sending): Promise<Parameters<typeof shareLink>[0]> {
  // Without enterprise data the card is still sent, just with no `img`.
  const { data } = await api.getEnterpriseInfo();
  const url = await share.link(enumType.SharePage.PRODUCTV2, linkFields(product, user));
  const text = `${user.name}为您推荐了一款产品，点击查看！`;
  return { shareType: "微信好友", title: product.productName, text, img: data?.logo, url };
}

function sendCard({ product, user, share, screen }: Sending): void {
  const fields = miniProgramFields(product, user, share.id);
  shareMiniProgram({
    title: product.productName,
    img: buildConfig.pictures.productShareThumbnailUrl,
    page: `/${MINI_PROGRAM_PAGE}?${formEncoding(fields)}`,
    fields,
    onPress: ({ success }) => success && screen.showToast("分享成功"),
  });
}
