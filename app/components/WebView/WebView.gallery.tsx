/*
 * Sample web views for rich text in several templates, for a framed page, and for an address that
 * gets a notice instead of a frame.
 */
import { image } from "@/common/image";
import { WebView } from "./WebView";

const notice = `
<p>尊敬的客户，您持有的<b>稳盈季季鑫一号</b>将于下月 15 日到期，本金与收益将在 3 个工作日内划入您的签约账户。</p>
<h2>到期后的安排</h2>
<ul><li>资金自动转入活期理财</li><li>如需续投，请在到期前 5 个工作日提交预约</li></ul>
<table><tr><th>项目</th><th>金额</th><th>日期</th></tr><tr><td>本金</td><td>100 万元</td><td>11-15</td></tr><tr><td>收益</td><td>1.32 万元</td><td>11-15</td></tr></table>
<p>详情请见<a href="https://example.com/notice">兑付公告</a>。</p>`;

/**
 * The template shows `description` first and `content` only without it, so this sample covers the
 * second field. In "infor_content", the title becomes a heading.
 */
const article = {
  title: "家族信托不只是富豪的事",
  content: `<img src="${image.blank.article}"><p>越来越多的企业主用它安排子女教育、养老和资产隔离。</p>`,
};

export default {
  富文本: <WebView data={{ description: notice }} />,
  资讯文章: <WebView source="infor_content" data={article} />,
  可编辑的文章: <WebView source="edit_content" data={{ description: notice }} disableHyperlink />,
  "网页，拒绝在应用内显示": (
    <div style={{ height: 240 }}>
      <WebView source={{ uri: "http://localhost:9/" }} />
    </div>
  ),
  地址无法打开: <WebView source={{ uri: "javascript:alert(1)" }} />,
};
