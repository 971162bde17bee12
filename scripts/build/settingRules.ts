import type { BuildConfig } from "@/common/buildConfig";
import { webAddress } from "@/common/webAddress";

export interface Rule {
  /** What the value should be. */
  kind: string;
  fits(value: unknown): boolean;
  /** There is nothing that could stand in for the enterprise's own. */
  isNeeded?: boolean;
}

/** A rule for every setting there is. */
export type Rules<Group> = {
  [Name in keyof Group]-?: NonNullable<Group[Name]> extends unknown[]
    ? Rule
    : NonNullable<Group[Name]> extends object
      ? Rules<NonNullable<Group[Name]>>
      : Rule;
};

const isText = (value: unknown): value is string => typeof value === "string";
const isAddress = (value: unknown) => isText(value) && webAddress(value) !== undefined && /^https?:\/\/\S+$/.test(value);
const isBase = (value: unknown) => isAddress(value) && !String(value).endsWith("/");
const isHost = (value: unknown) => URL.canParse(`https://${value}`) && new URL(`https://${value}`).host === value;
const isPort = (value: unknown) => Number.isInteger(value) && Number(value) > 0 && Number(value) < 65_536;

const text: Rule = { kind: "a text", fits: isText };
const yesOrNo: Rule = { kind: "true or false", fits: (value) => typeof value === "boolean" };
const base: Rule = { kind: `an address without a slash at its end, such as "https://platform.example.com"`, fits: isBase };
const listOf = (kind: string, fits: Rule["fits"]): Rule => ({ kind, fits: (value) => Array.isArray(value) && value.every(fits) });

const neededKey: Rule = { kind: "a text that isn't empty", fits: (value) => isText(value) && value !== "", isNeeded: true };
const neededAddress: Rule = { kind: `an address, such as "https://files.example.com/share.png"`, fits: isAddress, isNeeded: true };
const neededBase: Rule = { ...base, isNeeded: true };

const credentials = { appKey: neededKey, secret: neededKey };

export const settingRules: Rules<BuildConfig> = {
  environment: text,
  app: {
    name: text,
    appStoreAppId: text,
    version: text,
    commitId: { kind: "left out, as every build has an id of its own", fits: () => false },
    isPlexa: yesOrNo,
  },
  config: credentials,
  openApiConfig: credentials,
  domain: {
    baseService: neededBase,
    baseH5: neededBase,
    insH5Port: { kind: "a port's number", fits: isPort },
    ins: neededBase,
    fernoH5: neededBase,
    baseServiceInreview: base,
  },
  miniProgram: { sourceCode: text, miniProgramOriginId: text },
  miniProgramIns: { appId: text, miniProgramOriginId: text, type: { kind: "a number", fits: Number.isFinite } },
  weChat: { share: { key: text, secret: text, universalLink: text } },
  qq: { key: text, secret: text },
  umeng: { key: text, push: { secret: text } },
  oss: { endpoint: neededBase, bucketName: neededKey, cdn: neededBase },
  articleRelay: neededAddress,
  codePush: { deploymentKey: text, uri: base, hotfix: yesOrNo },
  theme: { primary: text, tintBackground: text, apply: yesOrNo },
  moduleSchema: {
    investor: { add: { active: yesOrNo } },
    fernoIns: { openMode: { kind: "0 or 1", fits: (value) => value === 0 || value === 1 } },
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
  trustedHosts: listOf(`a list of hosts, such as "pages.example.com"`, isHost),
  inreviewServices: listOf(`a list of addresses, such as "https://review.example.com"`, isAddress),
  plexa: { shortCode: text, shortBy: text },
};
