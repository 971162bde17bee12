import { readFile } from "./readFile";
import { sendFile } from "./sendFile";

export interface UploadRecord {
  bucketName: string;
  /** The address of the file to upload, such as that of a picked picture, or a data URL. */
  sourceFile: string;
  /** The file's path in the storage. */
  ossFile: string;
  type: "image" | "file";
}

interface Settings {
  endpoint: string;
  /** Returns the token of the sign-in. The storage accepts it, so that the app needs no key. */
  getToken: () => Promise<string | null>;
}

let settings: Settings | undefined;

export const objectStorage = {
  configure(newSettings: Settings): void {
    settings = newSettings;
  },

  /** Returns whether the file has been stored. Never rejects. */
  upload: store,
  uploadFile: store,
};

async function store({ bucketName, sourceFile, ossFile }: UploadRecord, onProgress?: (done: number) => void): Promise<boolean> {
  try {
    if (!settings) return false;
    const [token, content] = await Promise.all([settings.getToken(), readFile(sourceFile)]);
    const path = ["oss", bucketName, ...ossFile.split("/")].map(encodeURIComponent).join("/");
    const headers: Record<string, string> = token ? { Authorization: `Bearer ${token}` } : {};
    const { status } = await sendFile({ method: "PUT", url: `${settings.endpoint}/${path}`, headers, body: content, onProgress });
    return status >= 200 && status < 300;
  } catch {
    return false;
  }
}
