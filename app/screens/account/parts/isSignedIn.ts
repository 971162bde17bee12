import type { User } from "@/common/User";
import type { SignInData } from "@/net/calls/account";

/** Returns whether the reply to a sign-in contains an adviser with a token. */
export const isSignedIn = (data: SignInData | undefined): data is SignInData & User => Boolean(data?.token);
