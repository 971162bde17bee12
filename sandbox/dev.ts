import { readFileSync } from "node:fs";
import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import { createServer as createVite } from "vite";
import type { Sandbox, SandboxOptions } from "./Sandbox";
import { addressOf, listen, listenForPages } from "./serve";

/**
 * Serves the app from its sources with hot reload, together with the platform of `npm start`. Changes in `sandbox/` apply
 * from the next request on. The argument is a screen's name or a part of it. The address of this screen is printed.
 */
export async function main([screen = ""]: string[]): Promise<void> {
  const { PORT = "4173", HOST = "127.0.0.1", EDITION } = process.env;
  const app = createServer();
  const vite = await createVite({ appType: "mpa", server: { middlewareMode: true, host: HOST, hmr: { server: app } } });
  const options: SandboxOptions = {
    edition: EDITION === "plexa" ? "plexa" : "kro",
    log: console.log,
    middleware: {
      handle: vite.middlewares,
      page(query) {
        const file = query.has("screen") ? "tests/look/index.html" : "index.html";
        return vite.transformIndexHtml(`/${file}`, readFileSync(file, "utf8"));
      },
    },
  };

  let sandbox: Sandbox | undefined;
  /** Returns the sandbox. If its code has changed, creates a new one that keeps the data. */
  async function latest(): Promise<Sandbox> {
    try {
      const now = (await vite.ssrLoadModule("/sandbox/Sandbox.ts")) as { Sandbox: typeof Sandbox };
      if (!(sandbox instanceof now.Sandbox)) sandbox = new now.Sandbox(options, sandbox);
    } catch (error) {
      // The changed file has an error, which the log shows. The previous code stays in use until the error is fixed.
      if (!sandbox) throw error;
    }
    return sandbox;
  }

  const first = await latest();
  const answer = async (request: IncomingMessage, response: ServerResponse) => (await latest()).listener(request, response);
  app.on("request", answer);
  const port = await listenFrom(Number(PORT), app, HOST);
  first.ports = { app: port, pages: await listenForPages(port, createServer(answer), HOST) };
  const address = addressOf(HOST, port);
  console.log(`
  Tavix with hot reload: ${address}/
  ${screen ? "The screen by itself:  " : "Every screen by name:  "}${address}/?screen=${screen}
  Component gallery:     ${address}/gallery/
`);
}

/** Listens on the port, or on the next free one, for example if another checkout uses it. */
async function listenFrom(port: number, server: Server, host: string): Promise<number> {
  try {
    return await listen(server, port, host);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EADDRINUSE") throw error;
    return listenFrom(port + 1, server, host);
  }
}
