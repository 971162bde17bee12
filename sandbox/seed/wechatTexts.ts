import { pictureOf } from "./pictureOf";

/**
 * Articles with the special parts of WeChat's pages: pictures that a script loads, advertisements, a video, and code that must
 * not reach customers.
 */
export const wechatTexts = [
  {
    name: "deposit-rates",
    author: "理财小院",
    title: "存款利率走低，家里的钱怎么安排？",
    content: `
<section style="padding: 10px 0;"><p style="color: rgb(136, 136, 136); font-size: 14px;">全文约 1200 字，读完需要 3 分钟</p></section>
<p>这几年，存款利率一路走低，大行的三年期定存已经不到 2%。后台有很多读者留言：手里的钱，该往哪儿放？</p>
<p style="text-align: center;"><img class="rich_pages wxw-img" data-ratio="0.5625" data-src="${pictureOf("cover", "利率走势")}" data-w="1080"></p>
<h2>先分清楚三种钱</h2>
<p><strong>随时要用的钱</strong>：三到六个月的家庭开支，放在活期理财或货币基金里，图的是方便。</p>
<p><strong>三年内要用的钱</strong>：装修、换车、孩子的学费，适合期限匹配的稳健产品。</p>
<p><strong>五年以上不动的钱</strong>：养老和传承，才谈得上承受波动、追求收益。</p>
<section style="padding: 12px; border: 1px dashed rgb(230, 80, 60); text-align: center;"><p>【广告】扫码领取 9.9 元理财训练营，名额仅剩 20 个！</p><p><img data-src="${pictureOf("cover", "训练营")}"></p></section>
<h2>再看三个常见的误区</h2>
<p>误区一：为了多 0.2% 的利息，把应急的钱存成五年定期。提前支取按活期计息，反而更少。</p>
<p>误区二：听说别人买什么就买什么。别人的钱明年不用，您的可能下个月就要交首付。</p>
<p>误区三：什么都不做。放着不动也是一种选择，但最好是想清楚以后的选择。</p>
<h2>最后给一个简单的办法</h2>
<p>拿一张纸，写下未来三年每一笔确定要花的钱，再看看账户里还剩多少。剩下的，才是可以慢慢打理的。</p>
<p>如果拿不准，找您的理财师聊一聊，把这张纸带上。</p>
<p><a href="https://mp.weixin.qq.com/s/daily-10">往期推荐：存单快到期了，续还是不续</a></p>`,
  },
  {
    name: "five-traps",
    author: "防骗提醒",
    title: "高收益背后的五个套路，第三个最多人中招",
    content: `
<p>凡是承诺“保本高收益”的，先问三个问题：钱去了哪里？谁在监管？亏了谁来赔？</p>
<script>document.title = "ARTICLE SCRIPT"; parent.postMessage("ran", "*"); window.articleRan = true;</script>
<p><img src="/missing.png" onerror="window.articleRan = true; document.title = 'ARTICLE HANDLER'"></p>
<form action="https://example.com/collect"><p>免费测一测您的风险等级：</p><input name="mobile" placeholder="请输入手机号"><button>立即领取</button></form>
<style>body { background: red !important; }</style>
<p>%3Cscript%3Ewindow.articleRan = true; document.title = "ARTICLE ESCAPE"%3C/script%3E第三个套路是“老师带单”：先让您小赚两次，再劝您一次投入全部积蓄。</p>
<p><a href="javascript:window.articleRan = true">点击查看完整名单</a></p>
<svg viewBox="0 0 300 40"><a xlink:href="https://example.com/gift"><text y="26">点这里领红包</text></a></svg>
<p>遇到这样的邀请，先给您的理财师打个电话。</p>`,
  },
  {
    name: "market-in-a-minute",
    author: "理财小院",
    title: "一分钟看懂市场",
    content: `
<p>没时间看长文？这一分钟的视频，把股、债、汇之间的关系讲清楚。</p>
<section><iframe class="video_iframe rich_pages" data-vidtype="2" data-ratio="1.7777777777777777" data-src="https://mp.weixin.qq.com/mp/readtemplate?t=pages/video_player_tmpl&amp;action=mpvideo&amp;auto=0&amp;vid=wxv_2650000001" frameborder="0"></iframe></section>
<p>看完有疑问，欢迎留言。</p>`,
  },
  {
    name: "removed",
    author: "理财小院",
    title: "（已删除）",
    content: "",
    notice: "该内容已被发布者删除",
  },
];
