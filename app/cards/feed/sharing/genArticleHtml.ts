import type { GeneratedArticle } from "@/net/records/GeneratedArticle";

/**
 * Returns the page of a generated article. The site that shows it adds the styles. `description` is HTML, all other fields
 * are plain text.
 */
export function genArticleHtml({ title, datePosted, summary, description, attribute }: GeneratedArticle): string {
  return `
<meta charset="UTF-8">
<meta name="description" content="${escaped(summary)}">
<div class="detail_body">
  <div class="detail_title" id="activity-name">${escaped(title)}</div>
  <div class="detail_subtitle">
    <span class="detail_content detail_date">${escaped(datePosted)}</span>
    <span class="detail_content detail_source">${escaped(attribute?.author?.name)}</span>
  </div>
  <div class="detail_description">${description ?? ""}</div>
</div>
  `;
}

const escaped = (text: string | undefined) => (text ?? "").replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
