import type { IncomingMessage } from "node:http";

/** The sandbox's two addresses, under the host's name that the caller used: a phone knows this machine by another. */
export interface Origins {
  /** The app and the platform. */
  app: string;
  /** The pages for customers, and whatever was uploaded: kept apart from the app's own origin. */
  pages: string;
  /** The one of the two that the request came to. */
  asked: string;
}

export function originsOf({ headers, socket }: IncomingMessage, ports: { app: number; pages: number }): Origins {
  const name = /^(\[[\da-f:.]+\]|[\w.-]+)(:\d+)?$/i.exec(headers.host ?? "")?.[1] ?? "localhost";
  const [app, pages] = [`http://${name}:${ports.app}`, `http://${name}:${ports.pages}`];
  return { app, pages, asked: socket.localPort === ports.pages ? pages : app };
}
