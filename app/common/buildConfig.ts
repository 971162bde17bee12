import { ownSettings } from "@/native/build/appPage";
import type { EnterpriseInfo } from "./EnterpriseInfo";
import { isRecord } from "./isRecord";

/**
 * The settings of one deployment of the app. They are in the page as JSON (`<script type="application/json"
 * id="build-config">`), so that one build of the app serves every deployment.
 */
export interface BuildConfig {
  /** Without effect. */
  environment: string;
  app: {
    /** Shown by the browser, on the home screen, in notifications and invitations, and by the sign-in form "template2". */
    name: string;
    /** Without effect in browsers. */
    appStoreAppId: string;
    /** Shown to advisers, and sent to the platform. If the platform names a newer version, advisers are asked to update. */
    version: string;
    /** Identifies the build. The build script sets it. */
    commitId: string;
    /** The edition in which an adviser first chooses an enterprise. */
    isPlexa: boolean;
  };
  /** The platform's own credential pair, which signs most gateway calls. */
  config: ClientCredentials;
  /** The credential pair that signs the gateway calls below `/openapi/api`. */
  openApiConfig: ClientCredentials;
  domain: Domain;
  /** `sourceCode` is the name by which the platform knows the mini-program for customers. The id has no effect in browsers. */
  miniProgram: { sourceCode: string; miniProgramOriginId: string };
  /** Without effect in browsers, like the next three settings. */
  miniProgramIns?: { appId: string; miniProgramOriginId: string; type: number };
  weChat: { share: { key: string; universalLink?: string } };
  qq: { key: string };
  umeng: { key: string };
  /**
   * The storage for the files of advisers. The app sends "a.png" to `<endpoint>/oss/<bucketName>/a.png`, with the adviser's token, and
   * everybody reads it at `<cdn>/a.png`.
   */
  oss: { endpoint: string; bucketName: string; cdn: string };
  /** The address of the service that returns the text of WeChat articles to approved advisers. The app appends the article's address. */
  articleRelay: string;
  /** `uri` is where phones look for the `build.json` of a newer build: by default, the app's own address. `hotfix` has no effect. */
  codePush: { deploymentKey: string; uri: string; hotfix: boolean };
  /** The main colour, and a very light one for backgrounds. `apply` replaces the blue icons by orange ones. */
  theme?: { primary: string; tintBackground: string; apply: boolean };
  moduleSchema: {
    /** Whether the list of customers has a button to add one. */
    investor: { add: { active: boolean } };
    /** `openMode` 0 opens the partner insurance as a web page, 1 as a mini-program, which browsers can't do. */
    fernoIns: { openMode: 0 | 1 };
  };
  /** Addresses of pictures that the enterprise hosts. */
  pictures: {
    assetShare: string;
    articleShare: string;
    attachmentShare: string;
    /** Shown on the card of an article from the morning paper. */
    headlineArticleShare: string;
    bankCategory: string;
    insuranceCategory: string;
    /** Shown for every morning paper among the moments. */
    feedHeadline: string;
    /** Shown on the mini-program card of a product whose page is laid out on the server. */
    productShareThumbnailUrl: string;
    /** Shown on the poster of an education topic that has no picture of its own. */
    educationDefaultPosterUrl: string;
    /** Shown for a short video that has no cover and from which none can be made. */
    shortVideoDefaultShareImageUrl: string;
    /** The address below which the pictures for invitations are, named by the enterprise's id: "…/11.png". */
    sharePictureBaseUrl: string;
  };
  /** The settings of the built-in pages, which the app shows until the platform sends a page description. */
  builtInPages: {
    /** The address below which the pictures of these pages are. */
    assets: string;
    /** The beginning of the address of each service category's icon. The icon "trust.png" is at "<categoryIcons>trust@3x.png". */
    categoryIcons: string;
    /** The address of the page that the advertisement opens. */
    advertisement: string;
  };
  /** Additional hosts whose pages may receive the adviser's identity: "pages.example.com". */
  trustedHosts: string[];
  /** Service addresses of deployments that an app store reviews. There, advisers can't open 个人中心. */
  inreviewServices: string[];
  /** The enterprise that the Plexa edition offers first. Required for that edition. */
  plexa?: Pick<EnterpriseInfo, "shortCode" | "shortBy">;
}

export interface ClientCredentials {
  appKey: string;
  secret: string;
}

export interface Domain {
  baseService: string;
  /**
   * The address of the pages for customers. It should differ from the app's own address. Otherwise the pages run without an
   * origin, and the app can't distinguish them from pages that they link to.
   */
  baseH5: string;
  /** The port of the insurance pages on the H5 host. */
  insH5Port: number;
  /** The address of the insurance service. Without one there are no insurances. */
  ins: string;
  /** The address of the partner insurance's pages, which receive the adviser's identity. Not needed without a partner. */
  fernoH5: string;
  /** The service address of one more deployment that an app store reviews, besides `inreviewServices`. */
  baseServiceInreview?: string;
}

type Settings<T> = { [K in keyof T]?: T[K] extends unknown[] ? T[K] : T[K] extends object | undefined ? Settings<T[K]> : T[K] };

const origin = globalThis.location?.origin ?? "http://localhost";

const shipped: BuildConfig = {
  environment: "product",
  app: { name: "Tavix", appStoreAppId: "", version: "3.2.7", commitId: "", isPlexa: false },
  config: { appKey: "", secret: "" },
  openApiConfig: { appKey: "", secret: "" },
  domain: { baseService: origin, baseH5: origin, insH5Port: 8443, ins: "", fernoH5: `${origin}/ferno` },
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

/** Merges the settings of a deployment into the default settings, group by group. A list replaces the whole default list. */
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
