import { type FormRecord, returnsList, type NoParams, v1, v2, type WithToken } from "../call";
import type { Activity } from "../records/Activity";
import type { Course } from "../records/Course";
import type { Product } from "../records/Product";

interface AdvisorAppConfig {
  waterMarkDensity?: number;
  waterMarkWritingLength?: number;
  /** Set if the app offers a registration. `exRegEntranceName` is the text of its link. */
  exRegEntrance?: unknown;
  exRegEntranceName?: string;
  inviteShare?: boolean;
}

/** Selects a setting of the enterprise by its code. For "iOS_submission" and "bank", the result 1 means that the feature is on. */
interface OtherParam {
  systemCode: "kro";
  paramCode: "iOS_submission" | "bank" | "IE_OPEN_SCREEN_AD" | "appDownLoadUrl" | "bankpic" | "banksmallpic";
}

type MarketingModule = "MICRO_MARKETING" | "HEADLINE" | "POSTER" | "CONTENT" | "OWNER_CONTENT";

export interface BannerRecord {
  picUrl: string;
  url?: string;
  /** A value of `InputType`. */
  inputType?: number;
  category?: number;
  objId?: number | string;
  objName?: string;
  objParams?: unknown;
  otherParams?: unknown;
}

/** The contents of the older home page. */
export interface HomeIndex {
  /** Values of `homeTabType`: entries that the enterprise adds to the menu. */
  tabList?: number[];
  /** True shows the entry of the insurance helper. */
  showIns?: boolean;
  showHeadLine?: boolean;
  productList?: Product[];
  activityList?: Activity[];
  courseList?: Course[];
}

export interface QuestionType {
  typeName: string;
  /** `answer` is HTML. */
  commonQuestionList: { id: number; question: string; answer: string }[];
}

export const configuration = {
  getConfig: v1<WithToken, FormRecord>("/advisor/config.json"),
  searchAdvistorAppConfig: v1<NoParams, AdvisorAppConfig>("/advisor/advisorAppConfig/search.json"),
  passportOtherParams: v2<OtherParam>("passport", "passport.otherparams"),
  isOpenIns: v2<WithToken>("passport", "passport.isOpenIns"),
  /** Returns for each module whether the enterprise has it, as the text "true" or "false". */
  getMicroMarketing: v2<{ entId: number | undefined }, Partial<Record<MarketingModule, string>>>("bbd", "kro.exhibitioncenter.get"),
  index: v1<WithToken, HomeIndex>("/advisor/index.json"),
  getBanner: v1<{ platform: 1; position: number | string } & WithToken, { params?: BannerRecord[] }>("/common/advertisementDetail.json"),
  getListQuestion: returnsList(v1<WithToken, QuestionType[]>("/common/listQuestion.json")),
  getListSupport: returnsList(v1<NoParams, { deptName: string; mobile: string }[]>("/common/listSupport.json")),
  /** Returns the address of the watermarked copy for each document's address. */
  pdfWaterMark: v2<{ urls: string[] }, Record<string, string>>("fs", "fs.pdf.watermark"),
};
