import type { AnswerRequest } from "../platform/AnswerRequest";

/** HTML is kept with paths for the enterprise's own addresses, which would lead nowhere in the app. */
export const fullAddresses = (html: string, { origins }: AnswerRequest): string =>
  html.replaceAll(/(?<=(src|href)=")(?=\/)/g, origins.pages);
