/** A video in an article of a WeChat official account. */
export interface ArticleVideo {
  vid: string;
  /** The message and the account that identify a video on WeChat itself. If missing, the video is on Tencent Video. */
  article?: { mid: string; biz: string };
}

const lineWith = (page: string, text: string) => page.split("\n").find((line) => line.includes(text)) ?? "";

/**
 * Returns the text that the page's script assigns to a variable: "123" for `window.biz = '123';`. If the line contains
 * several texts, the last one counts.
 */
const assigned = (page: string, variable: string) => /^.*'([^']*)';/.exec(lineWith(page, `${variable} = `))?.[1];

/** Finds the video of an article that consists only of a video. Its script contains the ids. */
function videoOfScript(page: string): ArticleVideo[] {
  const [vid, biz, mid] = ["window.cgiData.vid", "window.biz", "window.mid"].map((variable) => assigned(page, variable));
  return vid && biz && mid ? [{ vid, article: { mid, biz } }] : [];
}

/** Returns the first non-empty value in a declaration such as `var mid = "" || "2650";`. The script is only read, never run. */
function declared(page: string, name: string): string | undefined {
  const [, assignment = ""] = lineWith(page, `var ${name} = `).split(`var ${name} = `);
  const expression = /^([^;]*);/.exec(assignment)?.[1];
  const literals = expression?.split("||").map((part) => /^(?:"([^"]*)"|'([^']*)'|(\d+))$/.exec(part.trim()));
  if (!literals || literals.includes(null)) return undefined;
  return literals.map((literal) => literal?.slice(1).join("")).find(Boolean) ?? "";
}

/** Returns the videos that an article embeds, in their order, or none if the page can't be read. */
export function videosOfFrames(page: string): ArticleVideo[] {
  const mid = declared(page, "mid");
  const biz = declared(page, "biz");
  if (mid === undefined || biz === undefined) return [];
  try {
    return Array.from(page.matchAll(/<iframe[^<>\n]*\sdata-src="([^"]*)"/g)).flatMap(([, source = ""]) => {
      const vid = /vid=([^&]*)/.exec(decodeURIComponent(source))?.[1];
      if (!vid) return [];
      return vid.startsWith("wxv") ? { vid, article: { mid, biz } } : { vid };
    });
  } catch {
    return [];
  }
}

export const articleVideos = (page: string) => (page.includes("js_mpvedio") ? videoOfScript(page) : videosOfFrames(page));
