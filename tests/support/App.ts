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
    return new App(await browser.newPage(phone), browser, sandbox);
  }

  get address(): string {
    return this.#sandbox.address;
  }

  /** Opens the app as an adviser does, or opens it again. */
  async open(): Promise<void> {
    await this.page.goto(this.#sandbox.address);
  }

  async signIn(mobile: string = example.adviser.mobile, password: string = example.password): Promise<void> {
    await this.page.getByLabel("手机号").fill(mobile);
    await this.page.getByLabel("密码", { exact: true }).fill(password);
    await this.page.getByRole("button", { name: "登录" }).click();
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
