import type { FileChooser, Locator, Page } from "playwright-core";
import type { ScreenName } from "@/common/screenName";
import { example } from "@sandbox/seed/examples";
import { serve, type RunningSandbox, type ServeOptions } from "@sandbox/serve";
import { appFolder } from "../buildApp";
import { errorsOf, phone, sharedBrowser } from "./browser";
import { startPageLog } from "./pageLog";

/** An SMS or a picture captcha that went out. */
interface Sent {
  code?: string;
  captcha?: string;
}

interface PhoneOptions {
  /** The phone keeps the build, as it does for advisers. That takes a while, and few journeys need it. */
  keepsBuild?: boolean;
  /** Screens come without a way in, as for people who have chosen that. */
  withoutMotion?: boolean;
}

interface StartOptions extends PhoneOptions, Partial<ServeOptions> {
  /** The phone is the sandbox's adviser's, who has signed in before. */
  signedIn?: boolean;
}

/** The running app on a phone of its own, with a platform that nobody else uses. */
export class App {
  readonly page: Page;
  /** What went wrong in the page. */
  readonly errors: string[];
  #sandbox: RunningSandbox;
  /** Whether an enterprise is confirmed before the sign-in. */
  readonly #isPlexa: boolean;
  readonly #others: App[] = [];

  private constructor(page: Page, sandbox: RunningSandbox, isPlexa: boolean) {
    this.page = page;
    this.errors = errorsOf(page);
    this.#sandbox = sandbox;
    this.#isPlexa = isPlexa;
  }

  static async start({ signedIn = false, keepsBuild = false, withoutMotion = false, ...options }: StartOptions = {}): Promise<App> {
    const [sandbox] = await Promise.all([serve({ port: 0, appFolder, ...options }), sharedBrowser()]);
    const app = await App.#onNewPhone(sandbox, { keepsBuild, withoutMotion }, options.edition === "plexa");
    if (signedIn) await app.#signInBefore(example.adviser.mobile);
    return app;
  }

  static async #onNewPhone(sandbox: RunningSandbox, { keepsBuild, withoutMotion }: PhoneOptions, isPlexa = false): Promise<App> {
    const browser = await sharedBrowser();
    const page = await browser.newPage({
      ...phone,
      serviceWorkers: keepsBuild ? "allow" : "block",
      reducedMotion: withoutMotion ? "reduce" : "no-preference",
    });
    page.setDefaultTimeout(60_000);
    startPageLog(page);
    const app = new App(page, sandbox, isPlexa);
    await page.addInitScript(lookBeforeTapping);
    await page.addInitScript(noteMessages);
    // So that nobody has to wait until a message has gone.
    await app.page.clock.install();
    await app.#agreeWhenAsked();
    await app.#waitWhileScreensMove();
    return app;
  }

  async #signInBefore(mobile: string): Promise<void> {
    await this.page.goto(`${this.address}/tests/look/index.html?signIn=${mobile}`);
    await this.page.waitForFunction(() => document.title === "Signed in");
  }

  /** Another adviser's phone on the same platform. It closes with this one. */
  async phoneOf({ mobile }: { mobile: string }): Promise<App> {
    const other = await App.#onNewPhone(this.#sandbox, {});
    this.#others.push(other);
    await other.#signInBefore(mobile);
    return other;
  }

  /** A new phone asks for the consent to the terms, whatever is done first. */
  async #agreeWhenAsked(): Promise<void> {
    const consent = this.page.getByRole("dialog").filter({ hasText: "服务条款和隐私条款" });
    await this.page.addLocatorHandler(consent, () => consent.getByRole("button", { name: "同意" }).click());
  }

  /**
   * Playwright doesn't see it when a frame moves with its screen, and would click beside what is in there. Looking for
   * something in tabs that slide in would scroll them.
   */
  async #waitWhileScreensMove(): Promise<void> {
    await this.page.addLocatorHandler(this.page.locator("#frame[data-moving]"), async () => {});
  }

  get address(): string {
    return this.#sandbox.address;
  }

  /** Where the pages for customers are. */
  get pages(): string {
    return this.#sandbox.pages;
  }

  /** Opens the app as an adviser does, or opens it again. */
  async open(): Promise<void> {
    await this.page.goto(this.#sandbox.address);
  }

  /** Takes the server away. */
  async stopServer(): Promise<void> {
    await this.#sandbox.close();
  }

  /** Puts another server in its place, which knows nothing of who was signed in. */
  async replaceServer(options: Partial<ServeOptions>): Promise<void> {
    await this.#sandbox.close();
    this.#sandbox = await serve({ port: Number(new URL(this.address).port), appFolder, ...options });
  }

  /** Begins deep inside: signs in and opens a screen on one of its examples, above the first tab. */
  async openScreen(name: ScreenName | `${ScreenName}@${string}`): Promise<void> {
    await this.page.goto(`${this.#sandbox.address}/tests/look/index.html?screen=${name}`);
  }

  // What shows under a name. The screens beneath the one in front may have the same, and come first.

  button(name: string | RegExp): Locator {
    return this.page.getByRole("button", { name, exact: true }).last();
  }

  field(name: string): Locator {
    return this.page.getByLabel(name, { exact: true }).last();
  }

  heading(name: string | RegExp): Locator {
    return this.page.getByRole("heading", { name, exact: true }).last();
  }

  /** Waits for a message, and until it has gone: the next one may say the same. */
  async waitForMessage(text: string): Promise<void> {
    const note = this.page.locator("said-message").getByText(text, { exact: true }).first();
    await note.waitFor({ state: "attached" });
    await note.evaluate((element) => element.remove());
    await this.page.clock.fastForward("00:03");
    await this.page.locator("body > output").getByText(text, { exact: true }).waitFor({ state: "detached" });
  }

  /** Picks files of the phone where a press asks for some. */
  async pickFiles(files: Parameters<FileChooser["setFiles"]>[0], press: () => Promise<void>): Promise<void> {
    const choosing = this.page.waitForEvent("filechooser");
    await press();
    await (await choosing).setFiles(files);
  }

  /** Fills in the form that signs in, and sends it. */
  async signIn(mobile: string = example.adviser.mobile, password: string = example.password): Promise<void> {
    await this.field("手机号").fill(mobile);
    await this.field("密码").fill(password);
    await this.page.getByRole("checkbox", { name: "已阅读并同意" }).check();
    await this.button("登录").click();
  }

  /** From the first screen of somebody who isn't signed in into the app. */
  async signInAndWait(...signIn: Parameters<App["signIn"]>): Promise<void> {
    if (this.#isPlexa) await this.confirmEnterprise();
    await this.signIn(...signIn);
    await this.waitForMainScreen();
  }

  /** Until the main screen stands on its first tab, whatever the enterprise shows there. */
  async waitForMainScreen(): Promise<void> {
    await this.page.getByRole("tab", { name: "首页", selected: true }).waitFor();
  }

  async confirmEnterprise(): Promise<void> {
    await this.button("更换企业").waitFor();
    await this.button("确定").click();
  }

  /** Opens the adviser's own settings from the first tab. */
  async openProfile(): Promise<void> {
    await this.button("全部应用").click();
    await this.button("个人中心").click();
    await this.heading("个人中心").waitFor();
  }

  /** Reads the picture captcha and types the SMS code that it brings. */
  async verifyMobile(mobile: string): Promise<void> {
    await this.button(/^图文验证码/)
      .locator("img")
      .waitFor();
    await this.field("手机号").fill(mobile);
    await this.field("图文验证码").fill((await this.lastSent()).captcha!);
    await this.button("发送验证码").click();
    await this.waitForMessage("短信验证码已发送至手机");
    await this.field("短信验证码").fill((await this.lastSent()).code!);
  }

  async lastSent(): Promise<Sent> {
    const sent = await this.control<Sent[]>("outbox");
    return sent.at(-1) ?? {};
  }

  /** Asks the sandbox for something outside the platform's own addresses: `control("push", { … })`. */
  async control<Answer>(name: string, record?: object): Promise<Answer> {
    const options = record && { method: "POST", headers: { "Content-Type": "application/json" }, body: JSON.stringify(record) };
    const reply = await fetchPatiently(`${this.#sandbox.address}/sandbox/${name}`, options);
    return (await reply.json()) as Answer;
  }

  /** The bodies of the calls that the platform has received under this name. */
  async receivedBodies(name: string): Promise<string[]> {
    const requests = await this.control<{ name: string; body: string }[]>("requests");
    return requests.filter((request) => request.name === name).map(({ body }) => body);
  }

  /** The ids of the shares that were recorded. */
  async recordedShares(): Promise<(string | null)[]> {
    return (await this.receivedBodies("/api/v1/activity")).map((body) => new URLSearchParams(body).get("id"));
  }

  /** The ids of the shares to which the codes of a mini-program's pages lead. */
  async sharesBehindCodes(): Promise<(string | undefined)[]> {
    return (await this.receivedBodies("webapi.auth.addstring")).map((body) => /parentId\W+([\w-]+)/.exec(decodeURIComponent(body))?.[1]);
  }

  /** Fails when anything went wrong in the page, whatever it showed. */
  async close(): Promise<void> {
    const phones = [this, ...this.#others];
    // What a journey does with calls ends here too, also with those that are still under way.
    await Promise.all(phones.map(({ page }) => page.unrouteAll({ behavior: "ignoreErrors" })));
    await Promise.all(phones.map(({ page }) => page.context().close()));
    await this.#sandbox.close();
    const errors = phones.flatMap((one) => one.errors);
    if (errors.length > 0) throw new Error(errors.join("\n"));
  }
}

/**
 * A journey taps faster than anybody can look, and the app takes the second of two quick taps at one place for a slip.
 * So between two taps the finger has been elsewhere.
 */
function lookBeforeTapping(): void {
  const goElsewhere = ({ isTrusted }: Event) => {
    if (isTrusted) window.dispatchEvent(new PointerEvent("pointerdown", { clientX: -1000 }));
  };
  window.addEventListener("pointerdown", goElsewhere, true);
}

/**
 * A message shows for two seconds, and a busy machine may look too late. So each leaves a note, which counts until the
 * next tap, or for as long as the message shows.
 */
function noteMessages(): void {
  if (window !== window.top) return;
  let shown = "";
  const note = () => {
    // The start has an `output` of its own in the page.
    const place = [...(document.body?.children ?? [])].find((element) => element.matches("output:not(.starting)"));
    const text = place?.textContent ?? "";
    if (text === shown) return;
    shown = text;
    console.info(text);
    if (text) document.documentElement.append(Object.assign(document.createElement("said-message"), { hidden: true, textContent: text }));
  };
  new MutationObserver(note).observe(document, { childList: true, characterData: true, subtree: true });
  const forget = ({ isTrusted }: Event) => {
    if (!isTrusted) return;
    for (const old of document.querySelectorAll("said-message")) if (old.textContent !== shown) old.remove();
  };
  window.addEventListener("pointerdown", forget, true);
}

/** Node gives a connection ten seconds, which isn't always enough on a starved machine. Nothing has been sent by then. */
async function fetchPatiently(address: string, options?: RequestInit): Promise<Response> {
  try {
    return await fetch(address, options);
  } catch (error) {
    const { cause } = error as { cause?: { code?: string } };
    if (cause?.code !== "UND_ERR_CONNECT_TIMEOUT") throw error;
    return fetchPatiently(address, options);
  }
}
