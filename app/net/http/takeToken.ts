import { userStorage } from "@/storage/userStorage";
import type { FormRecord } from "../call";

/** The token that a caller names wins over the stored one. Each protocol has its own place for it, outside the record. */
export async function takeToken({ token, ...param }: FormRecord): Promise<{ token: string | null; param: FormRecord }> {
  return { token: (token as string | null | undefined) || (await userStorage.getUserToken()), param };
}
