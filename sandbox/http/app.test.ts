// @vitest-environment node
import { createHash } from "node:crypto";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, expect, it } from "vitest";
import { md5 } from "../platform/md5";
import { example } from "../seed/examples";
import { serve, type RunningSandbox } from "../serve";

const folder = mkdtempSync(join(tmpdir(), "tavix-"));
/**
 * Each repetition has 18 characters but 22 bytes in UTF-8, so the file has 900 characters and 1100
 * bytes. A size counted in characters would fail the test of build.json.
 */
const code = "console.log('你好');".repeat(50);
let sandbox: RunningSandbox;

beforeAll(async () => {
  mkdirSync(join(folder, "assets"));
  // The settings are read back from this script element, so its id must stay the one that
  // settings() searches for.
  writeFileSync(join(folder, "index.html"), `<script type="application/json" id="build-config">{}</script><div id="app"></div>`);
  writeFileSync(join(folder, "assets/main-a1b2.js"), code);
  // Port 0 lets the system choose a free port. The files are written before this call, because
  // AppFiles reads its folder only once, at the start.
  sandbox = await serve({ port: 0, edition: "plexa", appFolder: folder });
});

afterAll(async () => {
  await sandbox.close();
  rmSync(folder, { recursive: true });
});

/** Returns the settings in the app's page. */
async function settings() {
  // The page is fetched anew for each call, so the settings are those for the host name in
  // sandbox.address.
  const page = await (await fetch(sandbox.address)).text();
  return JSON.parse(/build-config">(.*?)<\/script>/.exec(page)![1]!);
}

it("puts the deployment's settings into the page, with the host name that the caller uses", async () => {
  const { app, domain, codePush } = await settings();
  expect(app.isPlexa).toBe(true);
  expect(domain).toMatchObject({ baseService: sandbox.address, ins: `${sandbox.address}/ins` });
  expect(domain.baseH5).toBe(`http://localhost:${domain.insH5Port}`);
  // The pages have a port of their own, which makes them another origin than the app even on the
  // same host.
  expect(domain.baseH5).not.toBe(sandbox.address);
  const build = await (await fetch(`${codePush.uri}/build.json?deploymentKey=`)).json();
  const integrity = `sha256-${createHash("sha256").update(code).digest("base64")}`;
  // Only files under /assets/ are listed, so index.html is missing here although it is in the
  // folder.
  expect(build).toEqual({ commitId: app.commitId, files: [{ path: "assets/main-a1b2.js", size: Buffer.byteLength(code), integrity }] });
});

it("serves the built files compressed and cached for good, and no other files", async () => {
  const file = await fetch(`${sandbox.address}/assets/main-a1b2.js`);
  expect(Object.fromEntries(file.headers)).toMatchObject({
    "content-type": "text/javascript;charset=utf-8",
    "content-encoding": "gzip",
    "cache-control": expect.stringContaining("immutable"),
  });
  // fetch has already decompressed the body, while the headers still tell how it was sent.
  expect(await file.text()).toBe(code);
  // The page is not among the files that AppFiles sends, so its plain file name leads nowhere.
  expect((await fetch(`${sandbox.address}/index.html`)).status).toBe(404);
  expect((await fetch(`${sandbox.address}/%2e%2e/package.json`)).status).toBe(404);
});

it("opens shared pages, also through WeChat's redirect, but no other sites or missing files", async () => {
  const { domain } = await settings();
  // The title is encoded twice: decoded once it is %E6%97%A9, decoded again 早. The %26 is an
  // ampersand inside the appkey. Decoding once too often on the way would change the link, and the
  // comparison of page.url below would fail.
  const link = `${domain.baseH5}/share/morningPaper?title=%25E6%2597%25A9&appkey=a%26b`;
  const byWechat = `${domain.baseH5}/marketing-api/api/v1/h5/redirect/wechat?serviceChannel=KRO&url=`;
  // Encoding the whole address keeps its own ? and & from being read as parameters of the
  // redirect.
  const redirect = (url: string) => fetch(byWechat + encodeURIComponent(url));
  const page = await redirect(link);
  expect([page.url, await page.text()]).toEqual([link, expect.stringContaining("财经早报")]);
  // No redirect was followed, so the other host is not contacted by this test.
  expect((await redirect("http://elsewhere.example/")).redirected).toBe(false);
  expect((await fetch(`${domain.baseH5}/media/missing.mp3`)).status).toBe(404);

  const { productId, productName } = example.insuranceProduct;
  expect(await (await fetch(`${domain.baseH5}/product/${productId}?id=5`)).text()).toContain(`<h1>${productName}</h1>`);
});

/** Signs the adviser in. Returns functions to upload files. */
async function storageOf({ mobile }: { mobile: string }) {
  // The signature covers the exact JSON text of param, followed by ",null". Both are built from
  // the same object, so that the text signed is the text sent.
  const param = { mobile, password: md5(example.password) };
  const body = new URLSearchParams({ data: JSON.stringify({ param, sign: md5(`${JSON.stringify(param)},null`) }) });
  const { token } = (await (await fetch(`${sandbox.address}/http/advisor/login.json`, { method: "POST", body })).json()).value;
  const { oss } = await settings();
  const at = (name: string) => `${oss.endpoint}/oss/${oss.bucketName}/${name}`;
  // Passing undefined as the type keeps the default, which lets a test replace only the token. The
  // name goes into the address as it is, so callers encode it themselves.
  const put = async (name: string, content: string, type = "text/html", bearer = token) => {
    const headers = { Authorization: `Bearer ${bearer}`, "Content-Type": type };
    return (await fetch(at(name), { method: "PUT", headers, body: content })).status;
  };
  return { cdn: oss.cdn as string, at, put };
}

it("serves uploads from another address than the app's, and resumes a broken download", async () => {
  const { cdn, at, put } = await storageOf(example.adviser);
  expect(await put("avatar/a%20b.txt", "0123456789")).toBe(200);
  // The file has ten bytes, numbered 0 to 9. Starting at 4 leaves six of them, "456789", and the
  // reply names the range as 4-9/10.
  const rest = await fetch(`${cdn}/avatar/a%20b.txt`, { headers: { Range: "bytes=4-" } });
  expect([rest.status, rest.headers.get("Content-Range"), await rest.text()]).toEqual([206, "bytes 4-9/10", "456789"]);
  // fetch follows redirects, so the final url shows that reading at the upload address leads to
  // the CDN address.
  expect((await fetch(at("avatar/a%20b.txt"))).url).toBe(`${cdn}/avatar/a%20b.txt`);
});

it("accepts uploads from approved advisers only, and never replaces a file", async () => {
  const { cdn, put } = await storageOf(example.adviser);
  // The refused upload uses the same name as the next one. Had it been stored, the first upload of
  // "一" would not show that a new file is accepted.
  expect(await put("html/1.html", "一", undefined, "dead")).toBe(401);
  // A phone uploads the file again if it has received no reply.
  for (const content of ["一", "一"]) expect(await put("html/1.html", content)).toBe(200);
  // The same content again is accepted above, but different content is a conflict, whether it
  // comes from the owner or from a colleague.
  expect(await put("html/1.html", "二")).toBe(409);
  expect(await (await storageOf(example.colleague)).put("html/1.html", "二")).toBe(409);
  // This adviser can sign in, so the refusal is 403 and not the 401 of an unknown token.
  expect(await (await storageOf(example.adviserUnderReview)).put("html/2.html", "二")).toBe(403);
  // Other paths are refused, because the app recognises uploads by their path.
  expect(await put("../other/1.html", "二")).toBe(404);
  expect(await (await fetch(`${cdn}/html/1.html`)).text()).toBe("一");
});

it("doesn't give uploads the origin of the enterprise's own pages", async () => {
  const { cdn, put } = await storageOf(example.adviser);
  await put("html/3.html", "<script>");
  // PDF files keep their origin, because browsers don't show them without one.
  await put("html/4.pdf", "%PDF", "application/pdf");
  const { domain } = await settings();
  const pages = [`${cdn}/html/3.html`, `${cdn}/html/4.pdf`, `${domain.baseH5}/share/assistant`];
  const rights = await Promise.all(pages.map(async (page) => (await fetch(page)).headers.get("Content-Security-Policy")));
  // A sandbox policy without allow-same-origin gives the page an opaque origin. The lookahead
  // fails if that permission appears anywhere in the policy. The two null values mean that the PDF
  // and the enterprise's page have no such header.
  expect(rights).toEqual([expect.stringMatching(/^sandbox (?!.*allow-same-origin)/), null, null]);
});
