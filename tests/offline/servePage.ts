import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { build, preview } from "vite";

/** Builds the test's page as the app is built, workers and database with it, and serves it on a free port. */
export async function servePage() {
  const outDir = await mkdtemp(join(tmpdir(), "offline-page-"));
  const config = {
    root: resolve("tests/offline/page"),
    configFile: false,
    logLevel: "warn",
    build: { outDir, emptyOutDir: true },
  } as const;
  await build({ ...config, resolve: { alias: { "@": resolve("app") } } });
  const server = await preview({ ...config, preview: { host: "127.0.0.1", port: 0 } });
  return {
    address: server.resolvedUrls!.local[0]!,
    async stop() {
      await server.close();
      await rm(outDir, { recursive: true, force: true });
    },
  };
}
