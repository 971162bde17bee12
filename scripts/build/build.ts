import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import type { BuildSettings } from "@/common/buildConfig";
import { withSettings } from "@/native/build/appPage";
import { run } from "../setup.mjs";
import { describeBuild } from "./describeBuild";
import { readSettings } from "./readSettings";

const usage = `Name the file with the enterprise's settings: npm run build -- enterprise.json
enterprise.example.json shows how it looks. To try Tavix without one: npm start`;

export function main([file]: string[]): void {
  const { settings, faults } = file ? readSettings(file) : { settings: undefined, faults: [usage] };
  if (!settings) {
    console.error(faults.join("\n"));
    process.exitCode = 1;
    return;
  }
  buildFor(settings, "dist");
  console.log('dist/ is ready. "Deployment" in README.md describes how to serve it.');
}

/** Builds the app into a folder that any static web server can serve. */
export function buildFor(settings: BuildSettings, folder: string): void {
  const env = { ...process.env, NODE_ENV: "production" };
  run("npx", ["vite", "build", "--logLevel", "warn", "--outDir", folder, "--emptyOutDir"], { env });
  const page = readFileSync(`${folder}/index.html`, "utf8");
  const assets = readdirSync(`${folder}/assets`).map((name) => {
    const path = `assets/${name}`;
    return { path, content: readFileSync(`${folder}/${path}`) };
  });
  const build = describeBuild(page, assets);
  writeFileSync(`${folder}/build.json`, JSON.stringify(build));
  writeFileSync(`${folder}/index.html`, withSettings(page, { ...settings, app: { ...settings.app, commitId: build.commitId } }));
  adaptHomeScreen(`${folder}/manifest.webmanifest`, settings);
}

/** Gives the installed app the enterprise's name and colour. */
function adaptHomeScreen(manifestFile: string, { app, theme }: BuildSettings): void {
  const manifest = JSON.parse(readFileSync(manifestFile, "utf8")) as object;
  const named = app?.name && { name: app.name, short_name: app.name };
  const coloured = theme?.primary && { theme_color: theme.primary };
  writeFileSync(manifestFile, JSON.stringify({ ...manifest, ...named, ...coloured }));
}
