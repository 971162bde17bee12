import type { BuildSettings } from "@/common/buildConfig";
import type { Origins } from "./http/origins";
import { insurancePath, relayPath } from "./http/paths";
import { keyPairs } from "./protocols/keyPairs";
import { pictureOf } from "./seed/pictureOf";
import { bucketName, uploadsPath } from "./seed/storage";

export type Edition = "kro" | "plexa";

/** Returns the app's settings for this deployment. The addresses are those under which the caller reaches the sandbox. */
export function settingsFor({ appOrigin, pagesOrigin }: Origins, edition: Edition, commitId: string): BuildSettings {
  const picture = (text: string) => pagesOrigin + pictureOf("cover", text);
  const categoryIcons = `${pagesOrigin}/template/icons/`;
  return {
    app: { isPlexa: edition === "plexa", commitId },
    config: keyPairs.platform,
    openApiConfig: keyPairs.openApi,
    domain: {
      baseService: appOrigin,
      baseH5: pagesOrigin,
      insH5Port: Number(new URL(pagesOrigin).port),
      ins: appOrigin + insurancePath,
      fernoH5: `${pagesOrigin}/ferno`,
    },
    oss: { endpoint: appOrigin, bucketName, cdn: pagesOrigin + uploadsPath },
    articleRelay: `${appOrigin}${relayPath}?url=`,
    codePush: { uri: appOrigin },
    ...(edition === "plexa" && { plexa: { shortCode: "TAVIX1", shortBy: "天维财富" } }),
    pictures: {
      assetShare: picture("资产配置"),
      articleShare: picture("转发助手"),
      attachmentShare: picture("附件"),
      headlineArticleShare: picture("财经资讯"),
      bankCategory: `${categoryIcons}bank.png`,
      insuranceCategory: `${categoryIcons}policy.png`,
      feedHeadline: picture("财经早报"),
      productShareThumbnailUrl: picture("精选产品"),
      educationDefaultPosterUrl: pagesOrigin + pictureOf("poster", "财商课堂"),
      shortVideoDefaultShareImageUrl: picture("短视频"),
      sharePictureBaseUrl: `${pagesOrigin}/pictures/enterprise`,
    },
    builtInPages: {
      assets: `${pagesOrigin}/template`,
      categoryIcons,
      advertisement: `${pagesOrigin}/client/app/producted/insert?_dynamic=true`,
    },
  };
}
