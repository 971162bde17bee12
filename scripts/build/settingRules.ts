import { asWebAddress } from "@/common/asWebAddress";
import type { BuildConfig } from "@/common/buildConfig";

export interface Rule {
  /** A description of valid values, such as "true or false". Messages show it after "should be". */
  kind: string;
  fits(value: unknown): boolean;
  /** Whether the setting is required, because it has no default. */
  isNeeded?: boolean;
}

/** One rule for each setting, in the same groups as the settings. */
export type Rules<Group> = {
  [Name in keyof Group]-?: NonNullable<Group[Name]> extends unknown[]
    ? Rule
    : NonNullable<Group[Name]> extends object
      ? Rules<NonNullable<Group[Name]>>
      : Rule;
};

const isText = (value: unknown): value is string => typeof value === "string";
const localHosts = ["localhost", "127.0.0.1", "[::1]"];
/** Returns whether the app's page can load this address. The page uses https, where browsers only allow http for the same machine. */
const isLoadable = ({ protocol, hostname }: URL) => protocol === "https:" || localHosts.includes(hostname);
const isAddress = (value: unknown) =>
  isText(value) && asWebAddress(value) !== undefined && /^https?:\/\/\S+$/.test(value) && isLoadable(new URL(value));
const isBase = (value: unknown) => isAddress(value) && /^[^?#]*[^?#/]$/.test(String(value));
const isSite = (value: unknown) => isAddress(value) && /^https?:\/\/[^/?#]+$/.test(String(value));
const isHost = (value: unknown) => URL.canParse(`https://${value}`) && new URL(`https://${value}`).host === value;
const isPort = (value: unknown) => Number.isInteger(value) && Number(value) > 0 && Number(value) < 65_536;

const text: Rule = { kind: "a text", fits: isText };
const filledText: Rule = { kind: "a text that isn't empty", fits: (value) => isText(value) && value !== "" };
const yesOrNo: Rule = { kind: "true or false", fits: (value) => typeof value === "boolean" };
const colour: Rule = {
  kind: `a colour such as "#007aff"`,
  fits: (value) => /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(String(value)),
};
const base: Rule = {
  kind: `an https address without a slash at its end, "?" or "#", such as "https://platform.example.com"`,
  fits: isBase,
};
const arrayRule = (kind: string, fits: Rule["fits"]): Rule => ({ kind, fits: (value) => Array.isArray(value) && value.every(fits) });

const neededKey: Rule = { ...filledText, isNeeded: true };
const neededAddress: Rule = { kind: `an https address, such as "https://files.example.com/share.png"`, fits: isAddress, isNeeded: true };
const neededBase: Rule = { ...base, isNeeded: true };
const neededSite: Rule = { kind: `an https address without a path, such as "https://pages.example.com"`, fits: isSite, isNeeded: true };
const neededPrefix: Rule = {
  kind: `an https address that ends in "=" or "/", such as "https://platform.example.com/relay/article?url="`,
  fits: (value) => isAddress(value) && /[=/]$/.test(String(value)),
  isNeeded: true,
};

/** Secrets of accounts with other services. The rules refuse them, because they must stay on a server. */
interface ServerSecrets {
  weChat: { share: { secret: string } };
  qq: { secret: string };
  umeng: { push: { secret: string } };
}

const serverSecret: Rule = { kind: "left out: the app doesn't need it, and anybody could read it in the page", fits: () => false };

const credentials = { appKey: neededKey, secret: neededKey };

export const settingRules: Rules<BuildConfig & ServerSecrets> = {
  environment: text,
  app: {
    name: filledText,
    appStoreAppId: text,
    version: { kind: `a version such as "3.2.7"`, fits: (value) => isText(value) && /^\d+\.\d/.test(value) },
    commitId: { kind: "left out, as every build has an id of its own", fits: () => false },
    isPlexa: yesOrNo,
  },
  config: credentials,
  openApiConfig: credentials,
  domain: {
    baseService: neededBase,
    baseH5: neededSite,
    insH5Port: { kind: "a port number without quotes, such as 8443", fits: isPort },
    ins: base,
    fernoH5: base,
    baseServiceInreview: base,
  },
  miniProgram: { sourceCode: text, miniProgramOriginId: text },
  miniProgramIns: { appId: text, miniProgramOriginId: text, type: { kind: "a number", fits: Number.isFinite } },
  weChat: { share: { key: text, secret: serverSecret, universalLink: text } },
  qq: { key: text, secret: serverSecret },
  umeng: { key: text, push: { secret: serverSecret } },
  oss: { endpoint: neededBase, bucketName: neededKey, cdn: neededBase },
  articleRelay: neededPrefix,
  codePush: { deploymentKey: text, uri: base, hotfix: yesOrNo },
  theme: { primary: colour, tintBackground: colour, apply: yesOrNo },
  moduleSchema: {
    investor: { add: { active: yesOrNo } },
    fernoIns: { openMode: { kind: "0, as browsers can't open mini-programs", fits: (value) => value === 0 } },
  },
  pictures: {
    assetShare: neededAddress,
    articleShare: neededAddress,
    attachmentShare: neededAddress,
    headlineArticleShare: neededAddress,
    bankCategory: neededAddress,
    insuranceCategory: neededAddress,
    feedHeadline: neededAddress,
    productShareThumbnailUrl: neededAddress,
    educationDefaultPosterUrl: neededAddress,
    shortVideoDefaultShareImageUrl: neededAddress,
    sharePictureBaseUrl: neededBase,
  },
  builtInPages: { assets: neededBase, categoryIcons: neededAddress, advertisement: neededAddress },
  trustedHosts: arrayRule(`a list of hosts, such as "pages.example.com"`, isHost),
  inreviewServices: arrayRule(`a list of addresses, such as "https://review.example.com"`, isAddress),
  plexa: { shortCode: text, shortBy: text },
};
