import { createHash } from "node:crypto";
import { beforeEach, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { objectStorage } from "@/native/files/objectStorage";
import { readFile } from "@/native/files/readFile";
import { signIn } from "@tests/support/screens";
import { api } from "./api";
import { fakeFetch, type SentRequest } from "./fakeFetch";

vi.mock("@/native/files/readFile");

const portrait = { files: { img: { uri: "blob:1", name: "a.png" } } };

beforeEach(async () => {
  vi.mocked(readFile)
    .mockReset()
    .mockImplementation(async (address) => new File([address], "picked"));
  await signIn({ name1: btoa("key") });
});

it("sends a portrait before its unsigned record", async () => {
  const reply = { success: true, data: "https://cdn/1.png" };
  const sent = fakeFetch(reply);
  expect(await api.uploadHeadPortrait(portrait)).toEqual(reply);

  const { address, headers, body } = sent[0]!;
  const [picture, record] = [...(body as FormData).entries()];
  expect(address).toMatch(/\/http\/advisor\/uploadIcon\.json$/);
  expect(headers).toEqual({ Authorization: "bearer t" });
  expect(picture).toEqual(["img", expect.objectContaining({ name: "a.png" })]);
  expect(record).toEqual(["data", '{"token":"t","param":{}}']);
});

it("sends attachments with a signed record", async () => {
  const sent = fakeFetch({ success: true });
  const files = ["blob:1", "blob:2"].map((data) => ({ name: "files", filename: "x.png", data }));
  await api.uploadAttachment({ customerId: 1, classify: 2, memo: "说明" }, files);

  const text = '{"customerId":1,"classify":2,"memo":"说明"}';
  const sign = createHash("md5").update(`${text},key`).digest("hex");
  const form = sent[0]!.body as FormData;
  expect(vi.mocked(readFile).mock.calls).toEqual([["blob:1"], ["blob:2"]]);
  expect(form.getAll("files")).toHaveLength(2);
  expect(form.get("data")).toBe(`{"token":"t","param":${text},"sign":"${sign}"}`);
});

it("sends insurance files with a bare record, and the enterprise in the address", async () => {
  const sent = fakeFetch({ statusCode: 0 });
  env.kro = { ...env.kro, insApi: "https://host/ins" };
  await api.insUploadFile({ entId: 7, moduleName: "product" }, []);
  expect(sent[0]!.address).toMatch(/\/ins\/api\/v1\/client\/insurance\/file\/upload\?entId=7&moduleName=product$/);
  expect((sent[0]!.body as FormData).get("data")).toBe("{}");
});

it("ends an upload as a failure when the adviser signs out, so that no later request carries the next adviser's token", async () => {
  const sent = fakeFetch();
  vi.stubGlobal("fetch", () => new Promise(() => sent.push({} as SentRequest)));
  vi.spyOn(objectStorage, "upload").mockReturnValue(new Promise(() => {}));
  const outcomes = [
    api.uploadHeadPortrait(portrait),
    api.uploadFile({ bucketName: "b", sourceFile: "blob:1", ossFile: "a.png", type: "image" }),
  ];
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  await signIn({ id: 102, token: "next" });
  expect(await Promise.all(outcomes)).toEqual([expect.objectContaining({ success: false, msg: "未登录" }), false]);
});

it("returns an error for a file that can't be read, and sends nothing", async () => {
  vi.mocked(readFile).mockRejectedValue(new Error("文件读取失败"));
  const sent = fakeFetch();
  expect(await api.uploadHeadPortrait(portrait)).toEqual({ success: false, msg: "文件读取失败", unsaved: "surely" });
  expect(sent).toHaveLength(0);
});

it("treats an upload without a reply like other saves", async () => {
  vi.useFakeTimers();
  fakeFetch();
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  const reply = api.uploadAttachment({ customerId: 1, classify: 2 }, []);
  await vi.advanceTimersByTimeAsync(120_000);
  expect(await reply).toEqual({ success: false, msg: expect.stringContaining("请先查看再重试"), unsaved: "maybe" });
});
