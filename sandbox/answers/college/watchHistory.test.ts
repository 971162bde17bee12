// @vitest-environment node
import { expect, it } from "vitest";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import { requestBy } from "../../platform/requestBy";
import type { RequestContext } from "../../platform/RequestContext";
import { example } from "../../seed/examples";
import { watchHistory } from "./watchHistory";

const { videoCourse, shortCourse, adviser, independentAdviser } = example;
/**
 * Two lessons of one course show that positions are kept by lesson and not by course.
 */
const [first, second] = videoCourse.lessons;

const historyOf = (request: RequestContext) => (watchHistory.selectPlayRecord!({}, request) as { list: WatchedCourse[] }).list;
/**
 * A null playSeconds stands for a recording that has ended, and an undefined relationId for a
 * course that is played as a whole.
 */
const play = (request: RequestContext, courseId: number, relationId: number | undefined, playSeconds: number | null) =>
  watchHistory.addPlayRecord!({ courseId, relationId, playSeconds }, request);

it("stores one position for each lesson, and lists the newest first", () => {
  const request = requestBy(independentAdviser.id);
  // This adviser must start without records, because the list below is compared as a whole.
  expect(historyOf(request)).toEqual([]);
  play(request, videoCourse.id, first, 5000);
  play(request, videoCourse.id, second, 8000);
  play(request, shortCourse.id, undefined, 9000);
  // Played to the end.
  play(request, videoCourse.id, first, null);
  // The first lesson was played again last, so it moves to the front. It keeps position 5000,
  // since the null didn't replace it, and there is still one record for it.
  expect(historyOf(request)).toMatchObject([
    { courseId: videoCourse.id, relationId: first, classSeq: 1, playSeconds: 5000 },
    { courseId: shortCourse.id, classSeq: undefined, playSeconds: 9000 },
    { courseId: videoCourse.id, relationId: second, classSeq: 2, playSeconds: 8000 },
  ]);
});

it("deletes only the adviser's own records", () => {
  const own = requestBy(adviser.id);
  // Uses the platform of the first request, so both advisers work on the same records. On separate
  // platforms the refused deletion would prove nothing.
  const other = requestBy(independentAdviser.id, own.platform);
  const [newest, next] = historyOf(own);
  expect(newest).toMatchObject({ courseId: videoCourse.id, classSeq: 2 });
  watchHistory.deletePlayRecord!({ toDeleteIds: [newest!.id] }, other);
  // The other adviser's call doesn't fail; it just leaves the record in place.
  expect(historyOf(own)[0]).toEqual(newest);
  watchHistory.deletePlayRecord!({ toDeleteIds: [newest!.id] }, own);
  expect(historyOf(own)[0]).toEqual(next);
});
