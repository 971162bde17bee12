/*
 * Gives sample parameters for the screens of this area, keyed by screen name. Text after an `@`
 * tells several examples of the same screen apart. Most entries are plain parameters, but screens
 * that expect a whole record get an async function that loads it through the API first.
 */
import { env } from "@/common/env";
import type { ScreenExamples } from "@/navigation/ScreenExamples";
import { api } from "@/net/api";
import { sourceType } from "@/net/records/sourceType";

/**
 * Taken from the environment, so that the link example points to the web pages of the same
 * environment.
 */
const { baseH5 } = env.kro;

const partner = { outsideAdvisorId: 102, outsideAdvisorName: "周明远" };

/**
 * The type limits the keys and parameters to this area. For the poster, `type` must fit the loaded
 * record: `ACTIVITY` goes with an activity, `MEDIA` with a course.
 */
export const examples: ScreenExamples<"discovery"> = {
  "discovery.content.detail": { param: { value: 120001 } },
  "discovery.content.detail@recommended": { param: { value: 120002 } },
  "discovery.content.detail@insurance": { param: { value: 120007, subscribeCategory: "保险" }, type: sourceType.INSURE },
  "discovery.content.detail@shared": { param: { value: "asset-allocation" }, type: sourceType.SHARE },
  "discovery.content.list@insurance": { isInsuranceEntry: true },
  "discovery.display.link": { uri: `${baseH5}/share/product?value=kp20001` },
  "discovery.activity.detail": { activity: { no: "HD140001" } },
  "discovery.activity.detail@internal": { activity: { no: "HD140004" } },
  "discovery.activity.detail@past": { activity: { no: "HD140005" } },
  "discovery.activity.apply": { activityId: "HD140002" },
  "discovery.activity.apply@own": { activityId: "HD140001" },
  "discovery.activity.apply@past": { activityId: "HD140005" },
  "discovery.activity.apply.external": { activityId: "HD140002", item: partner },
  "discovery.activity.apply.external@none": { activityId: "HD140001", item: partner },
  "discovery.activity.search": { queryString: "会" },
  "discovery.activity.enrollment": { activityId: "HD140001" },
  "discovery.activity.enrollment.info": { id: 150002 },
  "discovery.activity.enrollment.info@approved": { id: 150001 },
  "discovery.activity.enrollment.edit": async () => ({ data: (await api.activitySignUpInfo({ id: 150002 })).data! }),
  "discovery.activity.sharePoster": async () => ({ type: "ACTIVITY", data: (await api.getActivityDetailNew({ no: "HD140001" })).data! }),
  "discovery.activity.sharePoster@film": async () => ({ type: "MEDIA", data: (await api.investorEducationDetail({ id: 170002 })).data! }),
};
