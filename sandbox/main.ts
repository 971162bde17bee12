import { example } from "./seed/examples";
import { serve } from "./serve";
import type { Edition } from "./settings";

/** Serves the built app in `appFolder` together with the platform, and prints the accounts to sign in with. */
export async function main([appFolder]: string[]): Promise<void> {
  const { PORT = "4173", HOST, EDITION } = process.env;
  const edition: Edition = EDITION === "plexa" ? "plexa" : "kro";
  try {
    const { address } = await serve({ port: Number(PORT), host: HOST, edition, appFolder });
    console.log(greeting(address, edition));
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EADDRINUSE") throw error;
    console.error(`Port ${PORT} is taken. Choose another one: PORT=4200 npm start`);
    process.exitCode = 1;
  }
}

function greeting(address: string, edition: Edition): string {
  const people = [
    [example.adviser, "an adviser who also manages a team"],
    [example.branchManager, "manages one branch of it"],
    [example.colleague, "a colleague to chat with, in a second browser"],
    [example.independentAdviser, "an independent adviser"],
    [example.adviserUnderReview, "still under review"],
    [example.refusedAdviser, "refused"],
  ] as const;
  return [
    "",
    `  Tavix is ready: ${address}/`,
    "",
    `  Sign in with the password ${example.password} as`,
    ...people.map(([{ mobile }, who]) => `    ${mobile}  ${who}`),
    ...(edition === "plexa" ? ["  The enterprises' short codes are TAVIX1 and TAVIX2."] : []),
    "",
    `  Reply as a customer or an expert at ${address}/sandbox/chat`,
    `  SMS codes and picture captchas are listed at ${address}/sandbox/outbox`,
    "",
  ].join("\n");
}
