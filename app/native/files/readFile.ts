import { fetchWithIdleTimeout } from "./fetchWithIdleTimeout";

/** Returns the content behind an address: that of a picked picture, a data address or a web address. */
export async function readFile(address: string): Promise<Blob> {
  const reply = await fetchWithIdleTimeout(address);
  if (!reply.ok) throw new Error("文件读取失败");
  return reply.blob();
}
