import { readFileSync } from "node:fs";
import { createServer } from "vite";
import { serve } from "./serve";
import type { Edition } from "./settings";

/** Serves the app from its sources, with hot reload, in front of the same platform as `npm start`. */
export async function main(): Promise<void> {
  const { PORT = "4173", HOST, EDITION } = process.env;
  const edition: Edition = EDITION === "plexa" ? "plexa" : "kro";
  // The channel of the hot reload takes the port after the app's own.
  const vite = await createServer({ appType: "mpa", server: { middlewareMode: true, host: HOST, hmr: { port: Number(PORT) + 1 } } });
  const { address } = await serve({
    port: Number(PORT),
    host: HOST,
    edition,
    middleware: {
      handle: vite.middlewares,
      page: () => vite.transformIndexHtml("/", readFileSync("index.html", "utf8")),
    },
  });
  console.log(`\n  Tavix with hot reload: ${address}/\n  Component gallery:     ${address}/gallery/\n`);
}
