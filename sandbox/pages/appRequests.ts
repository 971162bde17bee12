import { escapeText } from "../pictures/svgPicture";

/** What a page says to the app that shows it. */
export interface PageMessage {
  name: string;
  data?: object;
}

/** What a button of the page says when it is pressed. */
export const messageOf = (message: PageMessage): string => `data-message="${escapeText(JSON.stringify(message))}"`;

/**
 * A button for each thing that the page can ask of the app. Only there they show, and what the app answers below them.
 * Once a customer has been chosen there, the product can be reserved for them.
 */
export const appRequests = (
  requests: Readonly<Record<string, PageMessage>>,
  productId?: number,
): string => `<section class="requests" hidden>
<h2>顾问工具</h2>
${Object.entries(requests)
  .map(([label, message]) => `<button type="button" ${messageOf(message)}>${label}</button>`)
  .join("")}
<output></output>
${productId ? `<button type="button" data-product="${productId}" hidden>为客户预约</button>` : ""}
</section>`;
