// @vitest-environment node
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, it } from "vitest";
import { readSettings } from "./readSettings";

const folder = mkdtempSync(join(tmpdir(), "tavix-"));
const file = join(folder, "enterprise.json");

const example = JSON.parse(readFileSync("enterprise.example.json", "utf8"));
const keys = { appKey: "app", secret: "123456" };
const settings = { ...example, config: keys, openApiConfig: keys };

afterAll(() => rmSync(folder, { recursive: true }));

function read(content: object | string) {
  writeFileSync(file, typeof content === "string" ? content : JSON.stringify(content));
  return readSettings(file);
}

it("accepts the example once it contains the keys", () => {
  const missing = ["config.appKey", "config.secret", "openApiConfig.appKey", "openApiConfig.secret"];
  expect(read(example).faults.slice(1)).toEqual(missing.map((name) => `  ${name} should be a text that isn't empty`));
  expect(read(settings)).toEqual({ settings, faults: [] });
});

it("names the setting of each fault", () => {
  const { articleRelay: _, ...others } = settings;
  const { baseH5 } = settings.domain;
  const domain = { ...settings.domain, baseService: "platform.example.com", baseH5: `${baseH5}/`, baseServise: baseH5 };
  const { faults } = read({ ...others, domain, app: { isPlexa: "yes" }, oss: "tavix", trustedHosts: [baseH5], constructor: {} });
  expect(faults.map((fault) => fault.split(",")[0])).toEqual([
    `${file} has errors:`,
    "  constructor is an unknown setting",
    "  app.isPlexa should be true or false",
    "  domain.baseServise is an unknown setting",
    "  domain.baseService should be an https address without a slash at its end",
    "  domain.baseH5 should be an https address without a path",
    "  oss should be a group of settings",
    "  articleRelay is missing",
    "  trustedHosts should be a list of hosts",
  ]);
  expect(read("[]").faults[1]).toContain("should be a group");
  expect(read("{ domain: {} }").faults[0]).toContain("isn't valid JSON");
  expect(readSettings(`${file}.txt`).faults[0]).toContain("can't be read");
});

it("refuses values with which parts of the app wouldn't work", () => {
  const { domain, articleRelay } = settings;
  const { faults } = read({
    ...settings,
    app: { version: "4" },
    domain: { ...domain, baseService: `${domain.baseService}/?a=1`, fernoH5: `${domain.fernoH5}/#` },
    articleRelay: articleRelay.replace("?url=", ""),
    theme: { primary: "007aff" },
    moduleSchema: { fernoIns: { openMode: 1 } },
  });
  expect(faults.slice(1).map((fault) => fault.trim().split(" ")[0])).toEqual([
    "app.version",
    "domain.baseService",
    "domain.fernoH5",
    "articleRelay",
    "theme.primary",
    "moduleSchema.fernoIns.openMode",
  ]);
});

it("needs no addresses of insurances, and reads files that begin with a byte order mark", () => {
  const { ins: _ins, insH5Port: _port, fernoH5: _ferno, ...domain } = settings.domain;
  expect(read(`\uFEFF${JSON.stringify({ ...settings, domain })}`).faults).toEqual([]);
});

it("refuses the Plexa edition without the enterprise that it offers first", () => {
  const plexa = { ...settings, app: { isPlexa: true } };
  expect(read(plexa).faults.slice(1)).toEqual(["  plexa.shortCode is missing, which app.isPlexa needs"]);
  expect(read({ ...plexa, plexa: { shortCode: "TAVIX1" } }).faults).toEqual([]);
});

it("refuses secrets that the app doesn't use, and what an https page can't load", () => {
  const { domain, articleRelay } = settings;
  const secret = "0123";
  const { faults } = read({
    ...settings,
    weChat: { share: { key: "wx1", secret } },
    qq: { secret },
    umeng: { push: { secret } },
    articleRelay: articleRelay.replace("https", "http"),
    domain: { ...domain, baseH5: `${domain.baseH5}/h5` },
  });
  expect(faults.slice(1).map((fault) => fault.split(/[:,]/)[0])).toEqual([
    "  domain.baseH5 should be an https address without a path",
    "  weChat.share.secret should be left out",
    "  qq.secret should be left out",
    "  umeng.push.secret should be left out",
    `  articleRelay should be an https address that ends in "=" or "/"`,
  ]);
  const local = { ...domain, baseService: "http://localhost:8080", ins: "http://127.0.0.1/ins", fernoH5: "http://[::1]:1" };
  expect(read({ ...settings, domain: local }).faults).toEqual([]);
});
