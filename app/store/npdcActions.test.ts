import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { npdcServices } from "./npdcActions";

it("asks for each layout once, whatever its code", async () => {
  const reply = { success: true, data: { id: 7 } };
  const asked = vi.spyOn(api, "getLayoutIdByCode").mockResolvedValue(reply as never);
  for (const code of ["home", "constructor", "home", "constructor"]) {
    // oxlint-disable-next-line no-await-in-loop
    expect(await npdcServices.getLayoutByCode(code)).toMatchObject(reply);
  }
  expect(asked).toHaveBeenCalledTimes(2);
});
