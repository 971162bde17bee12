/** A video in an article of a WeChat official account. */
export interface ArticleVideo {
  vid: string;
  /** The message and the account by which WeChat's own videos are found. The others play on Tencent Video. */
  article?: { mid: string; biz: string };
}

const lineWith = (page: string, text: string) => page.split("\n").find((line) => line.includes(text)) ?? "";

/** The last value on the line that is written as 'value'; */
const assigned = (page: string, variable: string) => /^.*'([^']*)';/.exec(lineWith(page, `${variable} = `))?.[1];

/** An article that is nothing but a video names it in its script. */
function videoOfScript(page: string): ArticleVideo[] {
  const [vid, biz, mid] = ["window.cgiData.vid", "window.biz", "window.mid"].map((variable) => assigned(page, variable));
  return vid && biz && mid ? [{ vid, article: { mid, biz } }] : [];
}

/** The script takes the first value that isn't empty: `var mid = "" || "2650";`. It is read here, never run. */
function declared(page: string, name: string): string | undefined {
  const [, assignment = ""] = lineWith(page, `var ${name} = `).split(`var ${name} = `);
  const expression = /^([^;]*);/.exec(assignment)?.[1];
  const literals = expression?.split("||").map((part) => /^(?:"([^"]*)"|'([^']*)'|(\d+))$/.exec(part.trim()));
  if (!literals || literals.includes(null)) return undefined;
  return literals.map((literal) => literal?.slice(1).join("")).find(Boolean) ?? "";
}

/** The videos that an article embeds, in its order. A page that can't be read has none. */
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
