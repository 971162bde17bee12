import { educationPage } from "@/cards/sharing/educationPages";
import { enumType } from "@/common";
import type { Realm } from "@/common/enumType/realms";
import type { Activity } from "@/net/records/Activity";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { Id } from "@/net/records/Id";
import { ACTIVITY_PAGE } from "../parts/activityPage";

/** The record that a poster is about. */
export type PosterSubject = { type: "ACTIVITY"; data: Activity } | { type: "TOPIC" | "MEDIA"; data: EducationCourse };

interface SharedSubject {
  id: Id;
  title?: string;
  /** The kind of record, such as "活动", for the text below the QR code. */
  typeName: string;
  realm: Realm;
  /** A value of `shareRegisterSource`. */
  source: number;
  miniProgramPage: string;
  webPage: string;
  /** The `shareRegisterSourceId` in links to the web page. */
  webSourceId?: Id;
}

const { SharePage, shareRegisterSource } = enumType;

export function subjectOf({ type, data }: PosterSubject): SharedSubject {
  if (type === "ACTIVITY")
    return {
      id: data.no,
      title: data.name,
      typeName: "活动",
      realm: "ACTIVITY",
      source: shareRegisterSource.ACTIVITY,
      miniProgramPage: ACTIVITY_PAGE,
      webPage: SharePage.DISCOVER_ASK,
      webSourceId: data.no,
    };
  return {
    id: data.id,
    title: data.title,
    typeName: type === "TOPIC" ? "专题" : "投教",
    realm: "TEACH",
    source: shareRegisterSource.TEACH,
    miniProgramPage: educationPage(type === "TOPIC" ? { type } : {}),
    webPage: SharePage.INVESTOR_TRAIN,
    webSourceId: data.courseId,
  };
}
