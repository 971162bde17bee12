import * as amounts from "./objectUtils/amounts";
import * as chatTexts from "./objectUtils/chatTexts";
import * as encodings from "./objectUtils/encodings";
import { removeEmojis } from "./objectUtils/removeEmojis";
import * as texts from "./objectUtils/texts";
import * as validators from "./objectUtils/validators";
import * as values from "./objectUtils/values";

export const objectUtils = { ...values, ...texts, ...encodings, ...validators, ...amounts, ...chatTexts, removeEmojis } as const;
