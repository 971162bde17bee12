import { escapeText } from "../pictures/svgPicture";

/** A message from a page to the app that shows it. */
export interface PageMessage {
  name: string;
  data?: object;
}

/** Returns the attribute that makes a button send the message. */
export const messageOf = (message: PageMessage): string => `data-message="${escapeText(JSON.stringify(message))}"`;

/**
 * Returns buttons that send requests to the app. They are hidden outside the app. The app's replies appear below them. Once
 * a customer is chosen in the app, the product can be reserved for this customer.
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
