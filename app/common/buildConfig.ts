import { ownSettings } from "@/native/build/appPage";
import type { EnterpriseInfo } from "./EnterpriseInfo";
import { isRecord } from "./isRecord";

/**
 * What one deployment of the app is built with: whom it talks to, which edition it is, its brand.
 * The settings travel as JSON in the page (`<script type="application/json" id="build-config">`),
 * so that one build of the app serves every deployment.
 */
export interface BuildConfig {
  environment: string;
  app: { name: string; appStoreAppId: string; version: string; commitId: string; isPlexa: boolean };
  /** The platform's own credential pair, which signs most gateway calls. */
  config: ClientCredentials;
  /** The open-API credential pair, which signs the calls of the `openapi` prefix. */
  openApiConfig: ClientCredentials;
  domain: Domain;
  miniProgram: { sourceCode: string; miniProgramOriginId: string };
  miniProgramIns?: { appId: string; miniProgramOriginId: string; type: number };
  weChat: { share: { key: string; universalLink?: string } };
  qq: { key: string };
  umeng: { key: string };
  /** The app uploads with the adviser's token, so it holds no storage key. */
  oss: { endpoint: string; bucketName: string; cdn: string };
  /** Reads an article of WeChat's for the app, for signed-in advisers alone: its own address follows at the end. */
  articleRelay: string;
  codePush: { deploymentKey: string; uri: string; hotfix: boolean };
  theme?: { primary: string; tintBackground: string; apply: boolean };
  moduleSchema: {
    investor: { add: { active: boolean } };
    /** `openMode` 0 opens the partner insurance as a web page, 1 as a mini-program. */
    fernoIns: { openMode: 0 | 1 };
  };
  /** Addresses of pictures that the enterprise hosts. */
  pictures: {
    assetShare: string;
    articleShare: string;
    attachmentShare: string;
    /** On the card of an article from the morning paper. */
    headlineArticleShare: string;
    bankCategory: string;
    insuranceCategory: string;
    /** Stands for every morning paper among the moments. */
    feedHeadline: string;
    /** On the mini-program card of a product with a layout of its own. */
    productShareThumbnailUrl: string;
    /** On the poster of an education topic that has no picture of its own. */
    educationDefaultPosterUrl: string;
    /** For a short video that has neither a cover nor a film to draw one from. */
    shortVideoDefaultShareImageUrl: string;
    /** What an invitation shows is the picture there with the enterprise's id: "…/11.png". */
    sharePictureBaseUrl: string;
  };
  /** What the built-in pages refer to: the base of their pictures, that of the service categories' icons, and the page behind their advertisement. */
  builtInPages: { assets: string; categoryIcons: string; advertisement: string };
  /** Hosts beside the enterprise's own whose pages may learn who the adviser is: "pages.example.com". */
  trustedHosts: string[];
  /** Service addresses of deployments that an app store reviews. */
  inreviewServices: string[];
  /** The enterprise that the Plexa edition offers first. */
  plexa?: Pick<EnterpriseInfo, "shortCode" | "shortBy">;
}

export interface ClientCredentials {
  appKey: string;
  secret: string;
}

export interface Domain {
  baseService: string;
  /**
   * The pages for customers. They belong on another address than the app: on its own they run without an origin, and
   * what they link to can't be told from them.
   */
  baseH5: string;
  /** The port of the insurance pages on the H5 host. */
  insH5Port: number;
  /** Answers the calls of the insurance service. */
  ins: string;
  /** The partner insurance's pages, which get to know who the adviser is. */
  fernoH5: string;
  baseServiceInreview?: string;
}

type Settings<T> = { [K in keyof T]?: T[K] extends unknown[] ? T[K] : T[K] extends object | undefined ? Settings<T[K]> : T[K] };

const origin = globalThis.location?.origin ?? "http://localhost";

const shipped: BuildConfig = {
  environment: "product",
  app: { name: "Tavix", appStoreAppId: "", version: "3.2.7", commitId: "", isPlexa: false },
  config: { appKey: "", secret: "" },
  openApiConfig: { appKey: "", secret: "" },
  domain: { baseService: origin, baseH5: origin, insH5Port: 8443, ins: `${origin}/ins`, fernoH5: `${origin}/ferno` },
  miniProgram: { sourceCode: "kro_investor", miniProgramOriginId: "" },
  weChat: { share: { key: "" } },
  qq: { key: "" },
  umeng: { key: "" },
  oss: { endpoint: origin, bucketName: "tavix", cdn: `${origin}/oss` },
  articleRelay: `${origin}/relay/article?url=`,
  codePush: { deploymentKey: "", uri: origin, hotfix: false },
  theme: { primary: "#007aff", tintBackground: "#2179FF0c", apply: false },
  moduleSchema: { investor: { add: { active: true } }, fernoIns: { openMode: 0 } },
  pictures: {
    assetShare: `${origin}/kro-app-resource/share_asset.png`,
    articleShare: `${origin}/kro-app-resource/share_transmit.png`,
    attachmentShare: `${origin}/kro-app-resource/share_attachment.png`,
    headlineArticleShare: `${origin}/kro-app-resource/share_headline_article.png`,
    bankCategory: `${origin}/kro-app-resource/category_bank.png`,
    insuranceCategory: `${origin}/kro-app-resource/category_insurance.png`,
    feedHeadline: `${origin}/kro-app-resource/feed_headline.png`,
    productShareThumbnailUrl: `${origin}/kro-app-resource/share_product.png`,
    educationDefaultPosterUrl: `${origin}/kro-app-resource/education_poster.png`,
    shortVideoDefaultShareImageUrl: `${origin}/kro-app-resource/share_short_video.png`,
    sharePictureBaseUrl: `${origin}/kro-app-resource/share`,
  },
  builtInPages: {
    assets: `${origin}/kro-app-resource/template`,
    categoryIcons: `${origin}/kro-app-resource/icons/`,
    advertisement: `${origin}/client/app/producted/insert?_dynamic=true`,
  },
  trustedHosts: [],
  inreviewServices: [],
};

/** Lays the settings over the shipped record, group by group; a list replaces the shipped one. */
function withSettings<T extends object>(base: T, settings: Settings<T>): T {
  const merged = { ...base } as Record<string, unknown>;
  for (const [key, value] of Object.entries(settings)) {
    const old = merged[key];
    const isGroup = isRecord(value) && isRecord(old);
    if (value !== undefined) merged[key] = isGroup ? withSettings(old, value) : value;
  }
  return merged as T;
}

export type BuildSettings = Settings<BuildConfig>;

export const buildConfig: BuildConfig = withSettings(shipped, ownSettings() as BuildSettings);
