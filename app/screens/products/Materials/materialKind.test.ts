import { expect, it } from "vitest";
import { enumType } from "@/common";
import { materialKind } from "./materialKind";

const { pdf, audio, img, video } = enumType.fileType;

it.each([
  ["手册.PDF", pdf],
  ["pdf封面.jpg", pdf],
  ["录音.mp3.png", audio],
  ["流程.jpeg", img],
  ["讲解.webm", video],
  ["流程.JPG", undefined],
  ["测算.xlsx", undefined],
])("finds the file type of %s", (name, fileType) => {
  expect(materialKind(name)?.fileType).toBe(fileType);
});
