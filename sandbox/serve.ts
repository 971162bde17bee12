import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { Sandbox, type SandboxOptions } from "./Sandbox";

export interface ServeOptions extends Partial<SandboxOptions> {
  /** 0 takes any that is free. */
  port: number;
  /** This machine alone, unless it is another. */
  host?: string;
}

export interface RunningSandbox {
  /** Where the app is, without a slash at its end. */
  address: string;
  /** The same for the pages for customers. */
  pages: string;
  close(): Promise<void>;
}

/** Serves the app and the platform at one address, and the pages for customers at a second. */
export async function serve({ port, host = "127.0.0.1", ...options }: ServeOptions): Promise<RunningSandbox> {
  const sandbox = new Sandbox({ edition: "kro", log: () => {}, ...options });
  const servers = [createServer(sandbox.listener), createServer(sandbox.listener)] as const;
  sandbox.ports = { app: await listen(servers[0], port, host), pages: await listenFarFrom(port, servers[1], host) };

  return {
    address: addressOf(host, sandbox.ports.app),
    pages: addressOf(host, sandbox.ports.pages),
    async close() {
      sandbox.end();
      await Promise.all(servers.map(close));
    },
  };
}

/**
 * The same port at every start, so that a page which the phone has kept still finds it, and out of the way of
 * whoever starts a second sandbox on the next port.
 */
export function listenFarFrom(port: number, server: Server, host: string): Promise<number> {
  return listen(server, port && port + 10_000, host).catch(() => listen(server, 0, host));
}

/** By which this machine reaches what listens there. */
export function addressOf(host: string, port: number): string {
  return `http://${["127.0.0.1", "0.0.0.0", "::"].includes(host) ? "localhost" : host}:${port}`;
}

/** Answers the port: 0 takes any that is free. */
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
