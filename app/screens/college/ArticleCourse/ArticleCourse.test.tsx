/*
 * Checks the article screen against a faked platform: how the like button behaves before, after
 * and without a successful reply, and what happens on leaving when the article didn't load. The
 * three calls of the api are replaced before each test, and the tests then steer single replies.
 */
import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, GlobalNotification } from "@/common";
import type { Course } from "@/net/records/Course";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { ArticleCourse } from "./ArticleCourse";

const article: Course = { id: 5, type: 1, title: "合规展业十问", isFabulous: 0, fabulousNum: 8 };
const busy = { success: false, msg: "服务繁忙" };

/**
 * These mocks outlive a single test, so beforeEach resets them. Otherwise the calls counted in one
 * test would include those of the test before.
 */
const load = vi.fn<typeof api.getCourseDetail>();
const like = vi.fn<typeof api.fabulous>();
const visit = vi.fn<typeof api.addVisitRecord>();
const navigator = fakeNavigator();

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  vi.spyOn(api, "getCourseDetail").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: article }));
  vi.spyOn(api, "fabulous").mockImplementation(like.mockReset());
  vi.spyOn(api, "addVisitRecord").mockImplementation(visit.mockReset().mockResolvedValue(busy));
});

const open = () => renderAsync(<ArticleCourse navigator={navigator} course={{ id: 5, title: "合规展业十问" }} />);
const likes = () => {
  const button = dom.getByRole("button", { name: /点赞/ });
  return [button.textContent, button.getAttribute("aria-pressed")];
};

it("shows a like at once, removes a refused one, and sends none after a success", async () => {
  await open();
  // Holds the reply back until the test calls it, so that the count can be read while the request
  // is still pending.
  let refuse = () => {};
  like.mockReturnValueOnce(new Promise((reply) => (refuse = () => reply(busy)))).mockResolvedValue({ success: true });
  await press(/点赞/);
  expect(likes()).toEqual(["9", "true"]);
  await act(async () => refuse());
  dom.getByText("服务繁忙");
  expect(likes()).toEqual(["8", "false"]);

  // The refused like left the article unliked, so the first press sends a second request. That one
  // succeeds, and the next press finds the article liked and sends nothing: two calls for three
  // presses.
  await press(/点赞/);
  await press(/点赞/);
  expect(likes()).toEqual(["9", "true"]);
  expect(like.mock.calls).toEqual([[{ value: 5 }], [{ value: 5 }]]);
});

it("offers a retry when the article fails to load, and records the visit anyway", async () => {
  load.mockResolvedValueOnce(busy);
  await open();
  const returned = vi.fn<() => void>();
  const stop = GlobalNotification.addCollegeHomeListener(returned);
  await press("返回");
  stop();
  // The visit is recorded with the id from the parameters, as no article has loaded. The mock
  // refuses the record too, and the listener is still told once.
  expect(visit.mock.calls).toMatchObject([[{ token: "t", courseId: 5 }]]);
  expect(returned).toHaveBeenCalledOnce();

  await press(dom.getByText("点击重试"));
  expect(likes()).toEqual(["8", "false"]);
});
