import type { BuildSettings } from "@/common/buildConfig";
import { relayPath } from "./http/articleRelay";
import type { Origins } from "./http/origins";
import { keyPairs } from "./protocols/keyPairs";
import { pictureOf } from "./seed/pictureOf";
import { bucketName, uploadsPath } from "./seed/storage";

export type Edition = "kro" | "plexa";

export const insurancePath = "/ins";

/** Returns the app's settings for this deployment. The addresses are those under which the caller reaches the sandbox. */
export function settingsFor({ app, pages }: Origins, edition: Edition, commitId: string): BuildSettings {
  const picture = (text: string) => pages + pictureOf("cover", text);
  return {
    app: { isPlexa: edition === "plexa", commitId },
    config: keyPairs.platform,
    openApiConfig: keyPairs.openApi,
    domain: {
      baseService: app,
      baseH5: pages,
      insH5Port: Number(new URL(pages).port),
      ins: app + insurancePath,
      fernoH5: `${pages}/ferno`,
    },
    oss: { endpoint: app, bucketName, cdn: pages + uploadsPath },
    articleRelay: `${app}${relayPath}?url=`,
    codePush: { uri: app },
    ...(edition === "plexa" && { plexa: { shortCode: "TAVIX1", shortBy: "天维财富" } }),
    pictures: {
      assetShare: picture("资产配置"),
      articleShare: picture("转发助手"),
      attachmentShare: picture("附件"),
      headlineArticleShare: picture("财经资讯"),
      bankCategory: pages + pictureOf("icon", "银行"),
      insuranceCategory: pages + pictureOf("icon", "保险"),
      feedHeadline: picture("财经早报"),
      productShareThumbnailUrl: picture("精选产品"),
      educationDefaultPosterUrl: pages + pictureOf("poster", "财商课堂"),
      shortVideoDefaultShareImageUrl: picture("短视频"),
      sharePictureBaseUrl: `${pages}/pictures/enterprise`,
    },
    builtInPages: {
      assets: `${pages}/template`,
      categoryIcons: `${pages}/template/icons/`,
      advertisement: `${pages}/client/app/producted/insert?_dynamic=true`,
    },
  };
}
