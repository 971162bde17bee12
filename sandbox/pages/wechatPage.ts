import type { WechatArticle } from "../seed/wechatArticles";

/**
 * Returns an article as on WeChat's own page: the text is hidden until a script has run, and pictures load when they are
 * scrolled into view.
 */
export function wechatPage({ url, title, author, avatar, content, notice }: WechatArticle, pictures: string): string {
  if (notice) return page(`<div class="weui-msg"><h2 class="weui-msg__title">${notice}</h2></div>`);
  const text = content.replaceAll('data-src="/', `data-src="${pictures}/`);
  const head = `<meta property="og:title" content="${title}" />
<meta property="og:url" content="${url}" />
<meta property="og:image" content="${pictures}${avatar}" />
<meta name="author" content="" />`;
  return page(
    `<div id="js_article" class="rich_media">
<h1 class="rich_media_title" id="activity-name">
  ${title}
</h1>
<div id="meta_content" class="rich_media_meta_list"><a href="javascript:void(0);" id="js_name">
  ${author}
</a><em id="publish_time"></em></div>
<div class="rich_media_content" id="js_content" style="visibility: hidden; opacity: 0;">${text}</div>
<div id="js_pc_qr_code">微信扫一扫关注该公众号</div>
</div>
<script type="text/javascript">
var biz = "MzA3" || "";
var mid = "" || "" || "2650000001";
document.getElementById("js_content").style.visibility = "visible";
</script>`,
    head,
  );
}

const page = (body: string, head = "") => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
${head}
<title></title>
</head>
<body id="activity-detail" class="zh_CN">
${body}
</body>
</html>
`;
