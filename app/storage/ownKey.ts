import { userStorage } from "./userStorage";

/** Returns the key for data of the signed-in adviser, which stay if a colleague uses the phone in between. */
export const ownKey = (key: string): string => `${key}.${userStorage.context?.id}`;
