import { api, env } from "@/common";
import { newUUID } from "@/native/newUUID";

/** Stores an article's page, each time under a new address. Answers that, or nothing when it couldn't be stored. */
export async function uploadArticleHtml(html: string): Promise<string | undefined> {
  const { bucketname, cdn, path } = env.aliyun;
  const name = `${newUUID()}.html`;
  const file = URL.createObjectURL(new Blob([html], { type: "text/html;charset=utf-8" }));
  const isStored = await api.uploadFile({ bucketName: bucketname, sourceFile: file, ossFile: `${path.html}/${name}`, type: "file" });
  URL.revokeObjectURL(file);
  return isStored ? `${cdn}/${path.html}/${name}` : undefined;
}
