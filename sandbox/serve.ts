import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { Sandbox, type SandboxOptions } from "./Sandbox";

export interface ServeOptions extends Partial<SandboxOptions> {
  /** 0 chooses a free port. */
  port: number;
  /** By default only this machine can connect. */
  host?: string;
}

export interface RunningSandbox {
  /** The app's address, without a slash at its end. */
  address: string;
  /** The address of the pages for customers, without a slash at its end. */
  pagesOrigin: string;
  close(): Promise<void>;
}

/** Serves the app and the platform at one address, and the pages for customers at another. */
export async function serve({ port, host = "127.0.0.1", ...options }: ServeOptions): Promise<RunningSandbox> {
  const sandbox = new Sandbox({ edition: "kro", log: () => {}, ...options });
  const servers = [createServer(sandbox.listener), createServer(sandbox.listener)] as const;
  sandbox.ports = { app: await listen(servers[0], port, host), pages: await listenForPages(port, servers[1], host) };

  return {
    address: addressOf(host, sandbox.ports.app),
    pagesOrigin: addressOf(host, sandbox.ports.pages),
    async close() {
      sandbox.end();
      await Promise.all(servers.map(close));
    },
  };
}

/**
 * Listens 10,000 ports above `port`, or on any free port if that one is taken. The port should stay the same, because phones
 * store it with the app's page. The distance leaves the next ports free for other sandboxes.
 */
export function listenForPages(port: number, server: Server, host: string): Promise<number> {
  return listen(server, port && port + 10_000, host).catch(() => listen(server, 0, host));
}

/** Returns the address under which this machine reaches a server on `host`. */
export function addressOf(host: string, port: number): string {
  return `http://${["127.0.0.1", "0.0.0.0", "::"].includes(host) ? "localhost" : host}:${port}`;
}

/** Starts the server and returns its port. If `port` is 0, a free one is chosen. */
export function listen(server: Server, port: number, host: string): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once("error", reject);
    server.listen(port, host, () => resolve((server.address() as AddressInfo).port));
  });
}

function close(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });
}
