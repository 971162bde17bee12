import type { User } from "@/common/User";
import type { SignInData } from "@/net/calls/account";

/** Whether the reply to a sign-in names the adviser. Without a token it is of no use. */
export const isSignedIn = (data: SignInData | undefined): data is SignInData & User => Boolean(data?.token);
