import { expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { openFile } from "./openFile";

const [picture, text, pdf, video, attachment, audio] = [0, 1, 2, 3, 4, 5];

it.each<[fileType: number | undefined, screen: string, props: object]>([
  [picture, screenName.GALLERY, { index: 0, images: ["/a"] }],
  [pdf, screenName.COMPONENTS_PDF, { title: "说明书", uri: "/a", showShare: true, showWatermark: true }],
  [video, screenName.STUDIO_APPOINT_ATTACHMENT_AV, { url: "/a", mediaType: "VIDEO", avatar: "" }],
  [audio, screenName.STUDIO_APPOINT_ATTACHMENT_AV, { url: "/a", mediaType: "AUDIO", avatar: "" }],
  [text, screenName.COMPONENTS_PDF, { title: "说明书", uri: "/a", showShare: true }],
  [attachment, screenName.COMPONENTS_PDF, { title: "说明书", uri: "/a", showShare: true }],
  [undefined, screenName.COMPONENTS_PDF, { title: "说明书", uri: "/a", showShare: true }],
])("opens a file of kind %s on %s", (fileType, screen, props) => {
  const open = vi.fn<(...args: unknown[]) => void>();
  openFile({ fileType, uri: "/a", title: "说明书", showShare: true }, { pushModal: open, showModal: open });
  expect(open.mock.calls).toEqual([[screen, props]]);
});
