// @vitest-environment node
import { beforeEach, expect, it } from "vitest";
import type { EducationCourse, EducationVisitRecord } from "@/net/records/EducationCourse";
import { recordVisit } from "../../changes/recordVisit";
import { mediaAt } from "../../media/mediaAt";
import type { Rows } from "../../platform/replyForms";
import { requestBy } from "../../platform/requestBy";
import type { RequestContext } from "../../platform/RequestContext";
import { example } from "../../seed/examples";
import { shares } from "../shares";
import { education } from "./education";

let request: RequestContext;

beforeEach(() => void (request = requestBy()));

const { id } = example.educationVideo;
const entId = 11;
const detailOf = (requestedId: number, of = request) => education.investorEducationDetail!({ id: requestedId }, of) as EducationCourse;
const listed = (field?: string) => (education.investorEducationList!({ entId, field }, request) as Rows<EducationCourse>).rows;

it("lists the newest first, or the most watched", () => {
  const days = listed().map(({ publishDate }) => String(publishDate));
  expect(days).toEqual(days.toSorted().toReversed());
  const counts = listed("visitCounts").map(({ visitCounts }) => visitCounts!);
  expect(counts).toEqual(counts.toSorted((a, b) => b - a));
  expect(counts).not.toEqual(listed().map(({ visitCounts }) => visitCounts));
});

it("shows the first part of each item on the home page", () => {
  const rows = education.investorEducationIndex!({ entId, limit: 10 }, request) as EducationCourse[];
  expect(rows.filter(({ entCourseVos }) => !entCourseVos?.[0]?.title)).toEqual([]);
});

it("finds an item by its own id or by the platform's, and refuses a withdrawn one", () => {
  const [topic] = listed();
  const [part] = detailOf(example.educationTopic.id).entCourseVos!;
  for (const { id: own, courseId } of [topic!, part!]) {
    expect(education.investorEducationDetailFromCenter!({ entId, courseId }, request)).toMatchObject({ id: own });
    expect(() => detailOf(Number(courseId))).toThrow("内容已下架");
  }
  expect(() => detailOf(example.withdrawnEducation.id)).toThrow("内容已下架");
});

it("serves the documents of a topic", () => {
  const { files = [] } = detailOf(example.educationTopic.id);
  expect(files.length).toBeGreaterThan(0);
  expect(files.filter(({ url = "" }) => !mediaAt(request.platform, new URL(url).pathname))).toEqual([]);
});

it("counts an adviser's favour once, and marks the item only for her", () => {
  const { favorCounts } = detailOf(id);
  for (const _ of [1, 2]) education.investorEducationFavor!({ entCourseId: id }, request);
  expect(detailOf(id)).toMatchObject({ favored: true, favorCounts: favorCounts! + 1 });
  expect(listed().find((row) => row.id === id)).toMatchObject({ favored: true });
  expect(detailOf(id, requestBy(example.colleague.id, request.platform))).toMatchObject({ favored: false, favorCounts: favorCounts! + 1 });
  education.investorEducationTopicCancelFavor!({ entCourseId: id }, request);
  expect(detailOf(id)).toMatchObject({ favored: false, favorCounts });
});

it("lists everybody who has opened the adviser's shares", () => {
  const visits = () => education.investorEducationRecord!({ entCourseId: id }, request) as Rows<EducationVisitRecord>;
  const { visitCounts } = detailOf(id);
  expect(visits().results).toBe(45);
  expect(visits().rows).toContainEqual(expect.objectContaining({ investorName: example.customer.name }));

  shares.momentForward!({ id: "s1", type: "SHARE_CHAT", "respondent.realm": "TEACH", "respondent.entityId": id }, request);
  recordVisit(request.state, "s1");
  expect(visits().results).toBe(46);
  expect(detailOf(id).visitCounts).toBe(visitCounts! + 1);
});
