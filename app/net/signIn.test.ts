import { createHash } from "node:crypto";
import { expect, it, vi } from "vitest";
import { DeviceModule } from "@/native/DeviceModule";
import { fakeFetch } from "./fakeFetch";
import { authCodeLogin, login } from "./signIn";

const envelopeOf = (body: unknown) => JSON.parse(decodeURIComponent(String(body).replace(/^data=/, "")));

it("sends the password's digest and the device, without a token", async () => {
  vi.spyOn(DeviceModule, "getDeviceToken").mockResolvedValue("push");
  vi.spyOn(DeviceModule, "getUniqueId").mockResolvedValue("phone");
  const sent = fakeFetch();
  await login({ mobile: "13800138000", password: "abc123", captcha: "" });
  await authCodeLogin({ mobile: "13800138000", authCode: "1234" });

  const device = { cid: "push", platform: "1", did: "phone" };
  const password = createHash("md5").update("abc123").digest("hex");
  expect(sent.map(({ address }) => address.replace(/.*\/http/, ""))).toEqual(["/advisor/login.json", "/advisor/authCodeLogin.json"]);
  expect(envelopeOf(sent[0]!.body)).toEqual({ param: { mobile: "13800138000", password, ...device }, sign: expect.any(String) });
  expect(envelopeOf(sent[1]!.body).param).toEqual({ mobile: "13800138000", authCode: "1234", ...device });
});

it("signs in on a phone without a push token", async () => {
  vi.spyOn(DeviceModule, "getDeviceToken").mockRejectedValue(new Error("none"));
  const sent = fakeFetch({ code: 0, value: { token: "new" } });
  expect(await authCodeLogin({ mobile: "1", authCode: "2" })).toMatchObject({ success: true, data: { token: "new" } });
  expect(envelopeOf(sent[0]!.body).param).not.toHaveProperty("cid");
});

it("returns the captcha of a refusal", async () => {
  fakeFetch({ success: false, msg: "请输入验证码", data: { captcha: "iVBO" } });
  expect(await login({ mobile: "1", password: "x" })).toEqual({ success: false, msg: "请输入验证码", data: { captcha: "iVBO" } });
});
