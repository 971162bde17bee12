import { readFile } from "./readFile";
import { sendFile } from "./sendFile";

export interface UploadRecord {
  bucketName: string;
  /** The address of the file to upload: a picked picture, a data address. */
  sourceFile: string;
  /** The name under which the storage keeps it, folders included. */
  ossFile: string;
  type: "image" | "file";
}

interface Settings {
  endpoint: string;
  /** The storage takes uploads from whoever is signed in: the app holds no key of its own. */
  getToken: () => Promise<string | null>;
}

let settings: Settings | undefined;

export const objectStorage = {
  configure(wanted: Settings): void {
    settings = wanted;
  },

  /** Answers whether the object is stored; never rejects. */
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
