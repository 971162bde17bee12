import { env } from "@/common/env";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { userStorage } from "@/storage/userStorage";

type Fields = Record<string, unknown>;

/** The replies by adviser. Another adviser who signs in may belong to another enterprise. */
const replies = new WeakMap<User, Promise<ApiResult<boolean>>>();

/**
 * Returns whether the enterprise has its own mini-program. If not, the platform's reply has no `data`. A successful
 * reply is kept until the app closes, so that a share doesn't wait for it: phones allow sharing only shortly after a
 * tap.
 */
export function checkMiniProgram(): Promise<ApiResult<boolean>> {
  const user = userStorage.context;
  const known = user && replies.get(user);
  if (known) return known;
  const reply = loadMiniProgramState();
  if (user) {
    replies.set(user, reply);
    void reply.then(({ success }) => success || replies.delete(user));
  }
  return reply;
}

async function loadMiniProgramState(): Promise<ApiResult<boolean>> {
  const { data, ...reply } = await api.weChatIsHaveSp({ sourceCode: env.miniProgram.sourceCode });
  return reply.success ? { ...reply, data: Boolean(data) } : reply;
}

/**
 * Returns true if links must replace the pages of the mini-program. Always false in the Plexa edition, whose
 * enterprises share a mini-program.
 */
export const lacksMiniProgram = async (): Promise<boolean> => !env.isPlexa && (await checkMiniProgram()).data === false;

/**
 * Stores the parameters of a page on the platform, because the address of a mini-program page is too short for them. Returns
 * the key under which they are stored.
 */
export async function storeScene(fields: Fields): Promise<ApiResult<string>> {
  const { success, data, code, msg } = await api.authAddString({ stringUrl: JSON.stringify(fields) });
  return { success: Boolean(success && data), data, code, msg };
}

/** Returns the path of a page within the mini-program, such as "pages/bank/index?scene=KEY". */
export async function miniProgramPath(page: string, fields: Fields, store = storeScene): Promise<ApiResult<string>> {
  const { data: key, ...refusal } = await store(fields);
  return key ? { success: true, data: `${page}?scene=${await api.getPlexaScence(key)}` } : refusal;
}

/** Returns the mini-program code that opens a page, as the data URL of a picture. */
export async function miniProgramCode(page: string, fields: Fields, store = storeScene): Promise<ApiResult<string>> {
  const { data: key, ...refusal } = await store(fields);
  return key ? codeOfScene(page, await api.getPlexaScence(key)) : refusal;
}

/** Like `miniProgramCode`, for parameters that are already stored. `scene` contains their key. */
export async function codeOfScene(page: string, scene: string): Promise<ApiResult<string>> {
  const { success, data, code, msg } = await api.getWechatWxacode({ page, scene });
  return { success: Boolean(success && data), data: data && `data:image/png;base64,${data}`, code, msg };
}
