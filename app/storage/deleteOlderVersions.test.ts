import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { DeviceModule } from "@/native/DeviceModule";
import { deleteOlderVersions } from "./deleteOlderVersions";

it("deletes only the values of earlier versions, once no other tab runs another build", async () => {
  DeviceModule.version = "3.10.0";
  env.commitId = "new";
  const older = ["3.2.7.kro.global.context", "3.9.12.101phone"];
  const others = ["3.10.0.kro.global.context", "3.11.0.kro.global.context", "tavix.device.id", "im_conversations", "2026.json"];
  for (const key of [...older, ...others]) localStorage.setItem(key, "{}");

  const query = vi.fn<() => Promise<object>>();
  vi.stubGlobal("navigator", { locks: { query } });
  query.mockResolvedValue({ held: [{ name: "build new" }, { name: "build old" }] });
  await deleteOlderVersions();
  expect(localStorage).toHaveLength(older.length + others.length);

  query.mockResolvedValue({ held: [{ name: "build new" }, { name: "a file" }] });
  await deleteOlderVersions();
  expect(Object.keys(localStorage).toSorted()).toEqual(others.toSorted());
});
