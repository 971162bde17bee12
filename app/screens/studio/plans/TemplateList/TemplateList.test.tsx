import { cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { Editor, type EditorParams } from "@/screen/Editor/Editor";
import { renderAsync, fakeNavigator, press, spaceOutTaps } from "@tests/support/screens";
import { examplePlan } from "../examplePlan";
import { TemplateList } from "./TemplateList";

beforeEach(spaceOutTaps);

it("converts the typed amount to a plain number", async () => {
  const { plan } = examplePlan;
  vi.spyOn(api, "getAssetsList").mockResolvedValue({ success: true, data: [plan] });
  const push = vi.fn<(opened: { screen: string; props?: object }) => void>();
  const onSelect = vi.fn<(template: AssetsPlan, amount: string | number) => void>();
  await renderAsync(<TemplateList navigator={fakeNavigator({ push })} onSelect={onSelect} />);
  await press(plan.name);
  cleanup();

  render(<Editor {...(push.mock.lastCall![0].props as EditorParams)} />);
  fireEvent.change(dom.getByRole("textbox"), { target: { value: "5,000.5万" } });
  await press("完成");
  expect(onSelect.mock.calls).toEqual([[plan, "5000.5"]]);
});
