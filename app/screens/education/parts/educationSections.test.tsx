/*
 * Checks that sections without content leave no trace on the page, and that an audio without a
 * cover gets the default picture.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { image } from "@/common";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { AudioCoverView, PDFView, SpeakerView, SummaryView } from "./educationSections";

/**
 * Draws three sections of the same course together, so that one string shows which of them
 * appeared and in what order.
 */
const draw = (course: Partial<EducationCourse>) =>
  render(
    <>
      <SpeakerView course={{ id: 1, ...course }} />
      <SummaryView course={{ id: 1, ...course }} />
      <PDFView course={{ id: 1, ...course }} onPress={() => {}} />
    </>,
  ).container;

// In the third row "王子涵" comes from the speaker and "介绍" is the title of the content block. The
// text of the HTML itself isn't expected in `textContent`.
it.each<[Partial<EducationCourse>, string]>([
  [{ summary: " \n ", content: "", files: [] }, ""],
  [{ summary: " 先看清自己 " }, "先看清自己"],
  [{ speakerName: "王子涵", content: "<p>四份</p>" }, "王子涵介绍"],
  [{ files: ["讲义", "表格"].map((filename) => ({ filename, url: "/a.pdf" })) }, "附件讲义表格"],
])("renders only the sections that have content: %o", (course, texts) => {
  expect(draw(course).textContent).toBe(texts);
});

it("shows the default picture for an audio without a cover", () => {
  const { container } = render(<AudioCoverView course={{ id: 1, type: "AUDIO", title: "资产表" }} />);
  expect(container.querySelector("img")!.getAttribute("src")).toBe(image.education.defaultAudio);
});
