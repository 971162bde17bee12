import { readdir, readFile } from "node:fs/promises";

const read = (path: string) => readFile(path, "utf8").catch(() => "");

/** Returns the memory of all processes of a browser in megabytes, without cached files. Shared memory counts proportionally. */
export async function browserMemory(profile: string): Promise<number> {
  const pids = (await readdir("/proc")).filter((name) => /^\d+$/.test(name));
  const parents = new Map<string, string>();
  let family: string[] = [];
  for (const pid of pids) {
    parents.set(pid, /^PPid:\s+(\d+)/m.exec(await read(`/proc/${pid}/status`))?.[1] ?? "");
    if ((await read(`/proc/${pid}/cmdline`)).includes(profile)) family.push(pid);
  }
  const members = new Set<string>();
  while (family.length > 0) {
    for (const pid of family) members.add(pid);
    family = pids.filter((pid) => !members.has(pid) && members.has(parents.get(pid)!));
  }
  let kilobytes = 0;
  for (const pid of members) kilobytes += Number(/^Pss:\s+(\d+)/m.exec(await read(`/proc/${pid}/smaps_rollup`))?.[1] ?? 0);
  return kilobytes / 1024;
}
