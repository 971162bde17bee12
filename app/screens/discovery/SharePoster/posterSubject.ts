import { enumType } from "@/common";
import type { Activity } from "@/net/records/Activity";
import type { EducationCourse } from "@/net/records/EducationCourse";
import type { ShareDetails } from "@/screen/services/StartedShare";

const { SharePage, shareRegisterSource } = enumType;

/** What a poster invites to. */
export type PosterSubject = { type: "ACTIVITY"; data: Activity } | { type: "TOPIC" | "MEDIA"; data: EducationCourse };

type Fields = Record<string, unknown>;

interface SharedSubject {
  /** What its code is said to lead to. */
  word: string;
  miniProgram: { page: string; scene: Fields };
  web: { page: string; query: Fields };
  record: ShareDetails;
}

const education = {
  TOPIC: { word: "专题", page: "pages/learn/detail/subject" },
  MEDIA: { word: "投教", page: "pages/learn/detail/media" },
};

/** Where the poster's code leads, and what the platform keeps of the share. */
export function subjectOf({ type, data }: PosterSubject): SharedSubject {
  return type === "ACTIVITY" ? activitySubject(data) : courseSubject(data, education[type]);
}

function activitySubject({ no, name: title }: Activity): SharedSubject {
  const source = shareRegisterSource.ACTIVITY;
  return {
    word: "活动",
    miniProgram: { page: "pages/website/activity/detail", scene: sceneOf(no, title, source) },
    web: { page: SharePage.DISCOVER_ASK, query: { value: no, title, shareRegisterSource: source, shareRegisterSourceId: no } },
    record: { "respondent.realm": "ACTIVITY", "respondent.entityId": no, title },
  };
}

function courseSubject({ id, courseId, title }: EducationCourse, { word, page }: { word: string; page: string }): SharedSubject {
  const source = shareRegisterSource.TEACH;
  return {
    word,
    miniProgram: { page, scene: sceneOf(id, title, source) },
    // On the web visits are told by the platform's course.
    web: { page: SharePage.INVESTOR_TRAIN, query: { value: id, title, shareRegisterSource: source, shareRegisterSourceId: courseId } },
    record: { "respondent.realm": "TEACH", "respondent.entityId": id, title },
  };
}

const sceneOf = (id: unknown, title: string | undefined, source: number): Fields => ({
  id,
  shareRegisterSource: source,
  shareRegisterSourceId: id,
  shareRegisterSourceTitle: title,
});
