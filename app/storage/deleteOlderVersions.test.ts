/*
 * Runs `deleteOlderVersions` with stubbed stored pages and lock names, and checks which keys are
 * left in localStorage.
 */
import { expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { withSettings } from "@/native/build/appPage";
import { DeviceModule } from "@/native/DeviceModule";
import { deleteOlderVersions } from "./deleteOlderVersions";

it("deletes only the values of earlier versions, once no other build is in use or starts next", async () => {
  DeviceModule.version = "3.10.0";
  env.commitId = "new";
  // The numbers are compared as numbers. As plain text, "3.9.12" would come after "3.10.0" and its
  // value would be kept.
  const older = ["3.2.7.kro.global.context", "3.9.12.101phone"];
  // "2026.json" has only one number before its last dot, so it doesn't count as a version.
  const others = ["3.10.0.kro.global.context", "3.11.0.kro.global.context", "tavix.device.id", "im_conversations", "2026.json"];
  for (const key of [...older, ...others]) localStorage.setItem(key, "{}");

  const deleteWhile = async (start: string, ...locks: string[]) => {
    const page = withSettings('<script type="application/json" id="build-config">{}</script>', { app: { commitId: start } });
    vi.stubGlobal("caches", { match: async () => new Response(page) });
    vi.stubGlobal("navigator", { serviceWorker: {}, locks: { query: async () => ({ held: locks.map((name) => ({ name })) }) } });
    await deleteOlderVersions();
  };
  await deleteWhile("new", "build new", "build old");
  // The phone was too full to store the new build's page, so the next start uses the old build again.
  await deleteWhile("old", "build new");
  expect(localStorage).toHaveLength(older.length + others.length);

  // A held lock that doesn't belong to a build, such as "a file", doesn't prevent the deletion.
  await deleteWhile("new", "build new", "a file");
  expect(Object.keys(localStorage).toSorted()).toEqual(others.toSorted());
});
