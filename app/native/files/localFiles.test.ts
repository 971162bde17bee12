/*
 * With a database that can't be opened, a written file stays readable from memory, while a path
 * never written rejects with the database's own error.
 */
import { expect, it, vi } from "vitest";
import { localFiles } from "./localFiles";

it("keeps what the phone can't store as long as the app runs", async () => {
  const open = () => {
    throw new DOMException("Connection to Indexed Database server lost", "UnknownError");
  };
  vi.stubGlobal("indexedDB", { open });
  const address = await localFiles.write("/download/1.png", new Blob(["poster"]));
  expect(await (await localFiles.read(address)).text()).toBe("poster");
  await expect(localFiles.read("file:///download/2.png")).rejects.toThrow("lost");
});
