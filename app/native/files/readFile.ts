import { fetchWithIdleTimeout } from "./fetchWithIdleTimeout";

/** Loads the content of a web address, a data URL, or the address of a picked picture. */
export async function readFile(address: string): Promise<Blob> {
  const reply = await fetchWithIdleTimeout(address);
  if (!reply.ok) throw new Error("文件读取失败");
  return reply.blob();
}
