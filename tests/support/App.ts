import type { Browser, Page } from "playwright-core";
import { example } from "@sandbox/seed/examples";
import { serve, type RunningSandbox, type ServeOptions } from "@sandbox/serve";
import { appFolder } from "../buildApp";
import { errorsOf, phone, startBrowser } from "./browser";

/** The running app on a phone of its own, with a platform that nobody else uses. */
export class App {
  readonly page: Page;
  /** What went wrong in the page. */
  readonly errors: string[];
  readonly #browser: Browser;
  readonly #sandbox: RunningSandbox;

  private constructor(page: Page, browser: Browser, sandbox: RunningSandbox) {
    this.page = page;
    this.errors = errorsOf(page);
    this.#browser = browser;
    this.#sandbox = sandbox;
  }

  static async start(options: Partial<ServeOptions> = {}): Promise<App> {
    const [sandbox, browser] = await Promise.all([serve({ port: 0, appFolder, log: () => {}, ...options }), startBrowser()]);
    const app = new App(await browser.newPage(phone), browser, sandbox);
    await app.#agreeWhenAsked();
    return app;
  }

  /** A new phone asks for the consent to the terms, whatever is done first. */
  async #agreeWhenAsked(): Promise<void> {
    const consent = this.page.getByRole("dialog").filter({ hasText: "服务条款和隐私条款" });
    await this.page.addLocatorHandler(consent, () => consent.getByRole("button", { name: "同意" }).click());
  }

  get address(): string {
    return this.#sandbox.address;
  }

  /** Opens the app as an adviser does, or opens it again. */
  async open(): Promise<void> {
    await this.page.goto(this.#sandbox.address);
  }

  async signIn(mobile: string = example.adviser.mobile, password: string = example.password): Promise<void> {
    await this.page.getByLabel("手机号", { exact: true }).fill(mobile);
    await this.page.getByLabel("密码", { exact: true }).fill(password);
    await this.page.getByRole("checkbox", { name: "已阅读并同意" }).check();
    await this.page.getByRole("button", { name: "登录", exact: true }).click();
  }

  /** Asks the sandbox for something outside the platform's own addresses: `control("push", { … })`. */
  async control<Answer>(name: string, record?: object): Promise<Answer> {
    const options = record && { method: "POST", headers: { "Content-Type": "application/json" }, body: JSON.stringify(record) };
    const reply = await fetch(`${this.#sandbox.address}/sandbox/${name}`, options);
    return (await reply.json()) as Answer;
  }

  async close(): Promise<void> {
    await this.#browser.close();
    await this.#sandbox.close();
  }
}
