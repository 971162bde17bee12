import { enumType, env } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { User } from "@/common/User";
import { share as shareLink } from "@/components/Share/shareCard";
import { shareMiniProgram } from "@/components/Share/shareMiniProgram";
import { api } from "@/net/api";
import { formEncoding } from "@/net/http/formEncoding";
import type { StartedShare } from "@/screen/services/StartedShare";
import { linkFields, MINI_PROGRAM_PAGE, miniProgramFields, recordFields, type SharedProduct } from "../sharing/configuredShare";

interface Sending {
  product: SharedProduct;
  user: User;
  share: StartedShare;
  /** Not told of a link: there the phone's own share sheet says how it went. */
  onSent: () => void;
}

/** Hands a product to a WeChat friend and records that, whatever comes of it. */
export async function sendProduct(sending: Sending): Promise<void> {
  const { product, share } = sending;
  if (env.isPlexa) await sendLink(sending);
  else sendCard(sending);
  void share.record("微信好友", recordFields(product));
}

async function sendLink({ product, user, share }: Sending): Promise<void> {
  const { data } = await api.getEnterpriseInfo();
  const url = await share.link(enumType.SharePage.PRODUCTV2, linkFields(product, user));
  const text = `${user.name}为您推荐了一款产品，点击查看！`;
  shareLink({ shareType: "微信好友", title: product.productName, text, img: data?.logo, url });
}

function sendCard({ product, user, share, onSent }: Sending): void {
  const fields = miniProgramFields(product, user, share.id);
  shareMiniProgram({
    title: product.productName,
    img: buildConfig.pictures.productShareThumbnailUrl,
    page: `/${MINI_PROGRAM_PAGE}?${formEncoding(fields)}`,
    fields,
    onPress: ({ success }) => success && onSent(),
  });
}
