import { env } from "@/common/env";
import { objectStorage, type UploadRecord } from "@/native/files/objectStorage";
import { downloadFile } from "@/storage/downloads/downloadFile";
import { downloadVideo } from "@/storage/downloads/downloadVideo";
import { getOrmCourse, getOrmCourseMedia } from "@/storage/downloads/ormCourses";
import { userStorage } from "@/storage/userStorage";
import type { Call, FormRecord, LeadsReply } from "./call";
import { catalogue } from "./catalogue";
import { downloadAndroidImage } from "./downloadAndroidImage";
import { getMyInfo } from "./getMyInfo";
import { getRaw, unlessSignedOut } from "./http";
import { getH5Strategy, getMarketingH5Url, getPlexaScence, h5 } from "./links";
import { momentForward } from "./momentForward";
import { readArticlePage } from "./readArticlePage";
import { sendCall } from "./sendCall";
import { authCodeLogin, login } from "./signIn";
import { transports } from "./transports";
import { uploadHeadPortrait } from "./uploadHeadPortrait";

/** Functions that do more than send a declared call. Each of them replaces the declared call of the same name, if there is one. */
const furtherMembers = {
  get,
  getRaw,
  readArticlePage,
  login,
  authCodeLogin,
  getMyInfo,
  momentForward,
  uploadHeadPortrait,
  upload: uploadFile,
  uploadFile,
  downloadAndroidImage,
  downloadMedia: downloadFile,
  downloadVideo,
  getOrmCourse,
  getOrmCourseMedia,
  h5,
  getMarketingH5Url,
  getH5Strategy,
  getPlexaScence,
};

type Catalogue = typeof catalogue;
type FurtherMembers = typeof furtherMembers;

/** The functions that send the declared calls. */
type DeclaredCalls = {
  [Name in keyof Catalogue]: Catalogue[Name] extends Call<infer Args, infer Reply> ? (...args: Args) => Promise<Reply> : never;
};

interface Api extends Omit<DeclaredCalls, keyof FurtherMembers>, FurtherMembers {}

const declaredCalls = Object.fromEntries(
  Object.entries(catalogue).map(([name, call]) => [name, (...args: never[]) => sendCall(call as Call<never[]>, ...args)]),
);

/** All server calls by name, and the functions in `furtherMembers`. Calls never reject: check `success`, and show `msg` if it is false. */
export const api = { ...declaredCalls, ...furtherMembers } as Api;

/** Uploads a file to an address that everybody can read. Returns true if the upload has succeeded. */
function uploadFile(file: UploadRecord): Promise<boolean> {
  return unlessSignedOut(objectStorage.upload(file), userStorage.context?.token, false);
}

/** Sends a GET request to any path and service. */
function get<Param>(path: string, query: FormRecord = {}, base = env.kro.leadsApi, needServiceChannel = true): Promise<LeadsReply<Param>> {
  return transports.get({ path, param: query, base, channel: needServiceChannel });
}
