import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import { renderAsync, mockCall } from "@tests/support/screens";
import { AttachmentClasses } from "./AttachmentClasses";

it("updates the counts when files are added or deleted, and opens a class", async () => {
  const answer = (count: number) => ({ success: true, data: [{ classify: 3, classifyStr: "合同文件", count }] });
  const load = vi.fn<typeof api.getCustomerClassifyAttachment>().mockResolvedValueOnce(answer(0)).mockResolvedValue(answer(2));
  mockCall("getCustomerClassifyAttachment", load);
  const push = vi.spyOn(AttachmentClasses.prototype, "pushModal").mockReturnValue();
  await renderAsync(<AttachmentClasses id={1001} />);
  dom.getByRole("button", { name: /合同文件\s*0/ });
  await act(async () => invalidate("getCustomerClassifyAttachment"));
  fireEvent.click(dom.getByRole("button", { name: /合同文件\s*2/ }));
  const files = { param: { objId: 1001, classify: 3 }, title: "合同文件", api: api.getCustomerAttachmentByClassify };
  expect(push.mock.calls).toEqual([[screenName.STUDIO_APPOINT_ATTACHMENT, files]]);
});
