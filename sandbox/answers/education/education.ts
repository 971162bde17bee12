import type { education as calls } from "@/net/calls/education";
import type { EducationCourse, EducationVisitRecord } from "@/net/records/EducationCourse";
import { dateTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { EducationItem } from "../../seed/education";
import { pictureOf } from "../../seed/pictureOf";
import type { Visit } from "../../seed/visits";
import { conversionOf } from "../../selectors/conversions";
import { educationItem, listedEducation, visitsToItem } from "../../selectors/education";
import { visitorBy } from "../../selectors/visitors";
import { answersFor } from "../answersFor";
import { educationCourse, educationRow } from "./educationCourse";

export const education = answersFor<typeof calls>({
  /** Returns the evening programme first, then the newest items. */
  investorEducationIndex({ limit }, request) {
    const isEvening = ({ title }: EducationItem) => title.startsWith("财经晚八点");
    const items = listedEducation(request.state).toSorted((a, b) => Number(isEvening(b)) - Number(isEvening(a)));
    return items.slice(0, Number(limit) || 3).map((item) => homeRow(item, request));
  },

  /** Returns the newest items first, or the most watched if `field` is "visitCounts". */
  investorEducationList({ title, field }, request) {
    const rows = educationTitled(title, request);
    return request.rowsPage(field === "visitCounts" ? rows.toSorted((a, b) => b.visitCounts! - a.visitCounts!) : rows);
  },

  investorEducationDetail: ({ id }, request) => educationCourse(publishedItem(id, request), request),
  investorEducationDetailFromCenter: ({ courseId }, request) => educationCourse(publishedItem(courseId, request, "courseId"), request),

  investorEducationFavor: favour,
  investorEducationTopicFavor: favour,
  investorEducationCancelFavor: cancelFavour,
  investorEducationTopicCancelFavor: cancelFavour,

  /** Returns the visits to the item through the adviser's shares, newest first. */
  investorEducationRecord({ entCourseId }, request) {
    const { state, adviser } = request;
    const visits = visitsToItem(state, publishedItem(entCourseId, request), adviser.id);
    return request.rowsPage(visits.toSorted((a, b) => b.time - a.time).map((visit) => visitRecord(visit, request)));
  },

  getEducationShareConfig: (_sent, request) => ({
    sharePosterUrl: request.picture(pictureOf("poster", "财商Club")),
    shareAppletUrl: request.picture(pictureOf("cover", "财商Club")),
    shareDescribe: "每天十分钟，把家里的钱理清楚",
  }),
});

/**
 * Returns an item for the home page, which shows the title of the item's first part. A single recording has no parts, so it
 * gets a part with its summary as the title.
 */
function homeRow(item: EducationItem, request: RequestContext): EducationCourse {
  const { id, type, summary, items } = item;
  const parts = items.map((part) => educationRow(part, request));
  return { ...educationRow(item, request), entCourseVos: parts.length > 0 ? parts : [{ id, type, title: summary }] };
}

const publishedItem = (requestedId: unknown, { state }: RequestContext, key?: "id" | "courseId"): EducationItem =>
  educationItem(state, requestedId, key) ?? refuse("内容已下架");

export const educationTitled = (title = "", request: RequestContext) =>
  listedEducation(request.state)
    .filter((item) => item.title.includes(title))
    .map((item) => educationRow(item, request));

/** Marks the item as the adviser's favourite. Doing this twice changes nothing. */
function favour(sent: { entCourseId?: unknown }, request: RequestContext): void {
  const { id: itemId } = publishedItem(sent.entCourseId, request);
  cancelFavour(sent, request);
  request.state.favours.push({ itemId, adviserId: request.adviser.id });
}

function cancelFavour({ entCourseId }: { entCourseId?: unknown }, { state, adviser }: RequestContext): void {
  state.favours = state.favours.filter(({ itemId, adviserId }) => itemId !== Number(entCourseId) || adviserId !== adviser.id);
}

function visitRecord({ visitorId, time, seconds }: Visit, request: RequestContext): EducationVisitRecord {
  const { state, adviser } = request;
  const { nickName, picture } = visitorBy(state, visitorId)!;
  const customerId = conversionOf(state, adviser.id, visitorId)?.customerId;
  return {
    playDuration: seconds,
    createTimeStr: dateTimeText(time),
    visitTime: dateTimeText(time),
    investorName: state.customers.find(({ id }) => id === customerId)?.name,
    investorWechatName: nickName,
    investorWechatAvator: request.picture(picture),
  };
}
