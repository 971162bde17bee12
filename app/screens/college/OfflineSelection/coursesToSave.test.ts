import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { Course } from "@/net/records/Course";
import { coursesToSave } from "./coursesToSave";

const topicCourses = [
  { id: 1, relationCourseId: 11, type: 1, title: "图文" },
  { id: 2, relationCourseId: 12, type: 2, title: "视频" },
  { id: 3, relationCourseId: 13, type: 3, title: "音频" },
  { id: 4, relationCourseId: 14, type: 4, title: "专题" },
  { id: 15, title: "没有类型的视频" },
];
const topic: Course = { id: 9, type: 4, title: "私募基金入门六讲", topicCourses };
const lost = { success: false, msg: "网络连接失败" };
const refused = { success: false, code: 1, msg: "服务繁忙" };

function answer(isThere: (id: unknown) => boolean, failure: ApiResult<Course> = refused): void {
  vi.spyOn(api, "getCourseDetail").mockImplementation(async ({ value }) => {
    if (value === topic.id) return { success: true, data: topic };
    return isThere(value) ? { success: true, data: { id: Number(value), type: 2, title: "" } } : failure;
  });
}

it("loads the videos and audios of a topic in its order, without those that are refused", async () => {
  answer((id) => id !== 13);
  expect((await coursesToSave({ value: 9 })).data?.map(({ id }) => id)).toEqual([12, 15]);
  answer(() => false);
  expect(await coursesToSave({ value: 9 })).toMatchObject(refused);
  expect(await coursesToSave({ value: 12 })).toMatchObject(refused);
});

it("fails if the reply about one of a topic's courses is lost", async () => {
  answer((id) => id !== 13, lost);
  expect(await coursesToSave({ value: 9 })).toMatchObject(lost);
});
