import { expect, it } from "vitest";
import { failureText } from "./failureText";

const offline = "网络连接失败，请检查网络后重试";
const garbled = "服务器返回的数据有误，请稍后再试";

it.each([
  ["Failed to fetch", offline],
  ["Load failed", offline],
  ["NetworkError when attempting to fetch resource.", offline],
  ["TIMEOUT", "服务器响应超时，请稍后再试"],
  ["Gateway Time-out", "服务器繁忙，请稍后再试"],
  [`Unexpected token '<', "<html>\n<head>"... is not valid JSON`, garbled],
  ["Unexpected end of JSON input", garbled],
  ["JSON.parse: unexpected character at line 1 column 1 of the JSON data", garbled],
  ["手机号或密码错误", "手机号或密码错误"],
  ["Account locked", "Account locked"],
  [undefined, ""],
])("translates %j to %s", (msg, text) => {
  expect(failureText(msg)).toBe(text);
});
