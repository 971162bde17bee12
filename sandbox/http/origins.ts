import type { IncomingMessage } from "node:http";

/**
 * The sandbox's two addresses, with the host name that the caller used. Phones reach this machine by another name than its
 * own browser.
 */
export interface Origins {
  /** The address of the app and the platform. */
  appOrigin: string;
  /**
   * The address of the pages for customers and of uploads. It differs from the app's address, so that scripts in them can't
   * read the app's data.
   */
  pagesOrigin: string;
  /** The one of the two addresses that received the request. */
  requested: string;
}

export function originsOf({ headers, socket }: IncomingMessage, ports: { app: number; pages: number }): Origins {
  const name = /^(\[[\da-f:.]+\]|[\w.-]+)(:\d+)?$/i.exec(headers.host ?? "")?.[1] ?? "localhost";
  const [appOrigin, pagesOrigin] = [`http://${name}:${ports.app}`, `http://${name}:${ports.pages}`];
  return { appOrigin, pagesOrigin, requested: socket.localPort === ports.pages ? pagesOrigin : appOrigin };
}
