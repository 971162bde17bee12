// Runs a TypeScript file of this project in Node: node scripts/run.mjs tests/look.ts [arguments]
import { resolve } from "node:path";
import { runnerImport } from "vite";

const [file, ...rest] = process.argv.slice(2);
process.argv = [process.argv[0], resolve(file), ...rest];

const { module } = await runnerImport(resolve(file), {
  configFile: false,
  resolve: { alias: { "@": resolve("app"), "@sandbox": resolve("sandbox") } },
});
await module.main?.(rest);
