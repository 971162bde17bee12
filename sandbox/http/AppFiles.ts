/*
 * Loads a built web app into memory and answers HTTP requests from that copy. The constructor
 * keeps index.html apart as text, turns the other files into entries keyed by URL path, and adds a
 * generated /build.json. Requests are then answered by a lookup among these entries, so a change
 * on disk shows only in a new instance.
 */
import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import { extname, join, relative, sep } from "node:path";
import { gzipSync } from "node:zlib";
import { describeBuild } from "../../scripts/build/describeBuild";

/**
 * Keys are lower-case extensions with their dot, as extname returns them. An extension that isn't
 * listed is sent as application/octet-stream.
 */
const types: Record<string, string> = {
  ".css": "text/css;charset=utf-8",
  ".gif": "image/gif",
  ".html": "text/html;charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript;charset=utf-8",
  ".json": "application/json;charset=utf-8",
  ".mp3": "audio/mpeg",
  ".mp4": "video/mp4",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".txt": "text/plain;charset=utf-8",
  ".wasm": "application/wasm",
  ".webmanifest": "application/manifest+json;charset=utf-8",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
};

/**
 * Tested against the MIME type, not the path: image/svg+xml matches, image/png and font/woff2
 * don't.
 */
const compressed = /^(text|application)\/|svg/;

interface AppFile {
  type: string;
  content: Buffer;
  /** The compressed content, created at the first request for it. */
  gzip?: Buffer;
  /**
   * Includes the double quotes that an ETag needs, so it can be compared with If-None-Match as it
   * is.
   */
  tag: string;
}

/** Whether the file's name changes with its content. The build names its assets this way. */
const isHashed = (path: string) => path.startsWith("/assets/");

/** The files of the built app, read once at the start. */
export class AppFiles {
  /**
   * Kept out of #files, so send returns false for /index.html.
   */
  readonly index: string;
  readonly commitId: string;
  #files: Map<string, AppFile>;

  constructor(folder: string) {
    const paths = readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => relative(folder, join(entry.parentPath, entry.name)).split(sep).join("/"));
    this.index = readFileSync(join(folder, "index.html"), "utf8");
    this.#files = new Map(
      paths.filter((path) => path !== "index.html").map((path) => [`/${path}`, read(path, readFileSync(join(folder, path)))]),
    );
    // The leading slash is cut off, so /assets/main.js is described as assets/main.js.
    const assets = [...this.#files].filter(([path]) => isHashed(path)).map(([path, { content }]) => ({ path: path.slice(1), content }));
    const build = describeBuild(this.index, assets);
    this.commitId = build.commitId;
    // Set last, so it replaces a build.json from the folder.
    this.#files.set("/build.json", read("build.json", Buffer.from(JSON.stringify(build))));
  }

  /** Sends the file and returns true, or returns false if there is none. */
  send(path: string, request: IncomingMessage, response: ServerResponse): boolean {
    const file = this.#files.get(path);
    if (!file) return false;
    response.setHeader("Cache-Control", isHashed(path) ? "public, max-age=31536000, immutable" : "no-cache");
    response.setHeader("ETag", file.tag);
    response.setHeader("Vary", "Accept-Encoding");
    // The caching headers are already set at this point, so the 304 carries them too.
    if (request.headers["if-none-match"] === file.tag) {
      response.writeHead(304).end();
      return true;
    }
    const isCompressed = compressed.test(file.type) && String(request.headers["accept-encoding"]).includes("gzip");
    const content = isCompressed ? (file.gzip ??= gzipSync(file.content)) : file.content;
    if (isCompressed) response.setHeader("Content-Encoding", "gzip");
    response.writeHead(200, { "Content-Type": file.type, "Content-Length": content.length });
    // A HEAD request gets the headers of the GET, length included, but no body.
    response.end(request.method === "HEAD" ? undefined : content);
    return true;
  }
}

function read(path: string, content: Buffer): AppFile {
  const type = types[extname(path)] ?? "application/octet-stream";
  const tag = `"${createHash("sha1").update(content).digest("base64url")}"`;
  return { type, content, tag };
}
