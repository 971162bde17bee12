import { localFiles } from "./localFiles";

export interface UploadRecord {
  bucketName: string;
  /** The address of the file to upload: a picked picture, a "file://" address. */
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

/** The part that has left the phone, from 0 to 1. */
type OnProgress = (done: number) => void;

/** An upload may take as long as it needs, but one that hasn't moved for so long has lost its line. */
const STANDSTILL_MS = 120_000;

let settings: Settings | undefined;

export const objectStorage = {
  configure(wanted: Settings): void {
    settings = wanted;
  },

  /** Answers whether the object is stored; never rejects. */
  upload: store,
  uploadFile: store,
};

async function store({ bucketName, sourceFile, ossFile }: UploadRecord, onProgress?: OnProgress): Promise<boolean> {
  try {
    if (!settings) return false;
    const [token, content] = await Promise.all([settings.getToken(), localFiles.read(sourceFile)]);
    const path = ["oss", bucketName, ...ossFile.split("/")].map(encodeURIComponent).join("/");
    return await put(`${settings.endpoint}/${path}`, token, content, onProgress);
  } catch {
    return false;
  }
}

/** `fetch` doesn't tell how far an upload has come. */
function put(url: string, token: string | null, content: Blob, onProgress?: OnProgress): Promise<boolean> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    let standstill: ReturnType<typeof setTimeout> | undefined;
    const move = () => {
      clearTimeout(standstill);
      standstill = setTimeout(() => request.abort(), STANDSTILL_MS);
    };
    request.open("PUT", url);
    if (token) request.setRequestHeader("Authorization", `Bearer ${token}`);
    request.upload.addEventListener("progress", ({ loaded, total }) => {
      move();
      if (total > 0) onProgress?.(loaded / total);
    });
    request.addEventListener("loadend", () => {
      clearTimeout(standstill);
      resolve(request.status >= 200 && request.status < 300);
    });
    move();
    request.send(content);
  });
}
