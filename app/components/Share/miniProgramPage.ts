import { env } from "@/common/env";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { userStorage } from "@/storage/userStorage";

type Fields = Record<string, unknown>;

/** The replies by adviser, as the next one may belong to another enterprise. */
const replies = new WeakMap<User, Promise<ApiResult<boolean>>>();

/**
 * Whether the enterprise has a mini-program of its own. No answer in a success means that it has none. A success is kept
 * until the app ends, because phones accept a share only shortly after a tap.
 */
export function askForMiniProgram(): Promise<ApiResult<boolean>> {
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
  const { data, ...reply } = await api.weChatIsHaveSp({ sourceCode: "kro_investor" });
  return reply.success ? { ...reply, data: Boolean(data) } : reply;
}

/** Whether links must take the place of the mini-program. Never in the Plexa edition, whose enterprises share one. */
export const lacksMiniProgram = async (): Promise<boolean> => !env.isPlexa && (await askForMiniProgram()).data === false;

/** A mini-program's address is too short for what its page must know: the platform keeps that under the key that this answers. */
export async function keepScene(fields: Fields): Promise<ApiResult<string>> {
  const { success, data, code, msg } = await api.authAddString({ stringUrl: JSON.stringify(fields) });
  return { success: Boolean(success && data), data, code, msg };
}

/** A page's address within the mini-program, "pages/bank/index?scene=KEY". */
export async function miniProgramPath(page: string, fields: Fields, keep = keepScene): Promise<ApiResult<string>> {
  const { data: key, ...refusal } = await keep(fields);
  return key ? { success: true, data: `${page}?scene=${await api.getPlexaScence(key)}` } : refusal;
}

/** The picture of the code that opens a page, as a data address. */
export async function miniProgramCode(page: string, fields: Fields, keep = keepScene): Promise<ApiResult<string>> {
  const { data: key, ...refusal } = await keep(fields);
  return key ? codeOfScene(page, await api.getPlexaScence(key)) : refusal;
}

/** The same for a scene that has been kept before. */
export async function codeOfScene(page: string, scene: string): Promise<ApiResult<string>> {
  const { success, data, code, msg } = await api.getWechatWxacode({ page, scene });
  return { success: Boolean(success && data), data: data && `data:image/png;base64,${data}`, code, msg };
}
