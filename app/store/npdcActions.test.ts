/*
 * Checks that `npdcServices` answers from the store when it can and asks the server otherwise.
 * Only the network side is replaced.
 */
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { fakeFetch } from "@/net/fakeFetch";
import { npdcServices } from "./npdcActions";

it('loads each layout once, even if its code is "constructor"', async () => {
  const reply = { success: true, data: { id: 7 } };
  const getLayout = vi.spyOn(api, "getLayoutIdByCode").mockResolvedValue(reply as never);
  for (const code of ["home", "constructor", "home", "constructor"]) {
    expect(await npdcServices.getLayoutByCode(code)).toMatchObject(reply);
  }
  // Four requests but two distinct codes: the second "home" and the second "constructor" come from
  // the store.
  expect(getLayout).toHaveBeenCalledTimes(2);
});

it("loads a card's layout again after a reply without one", async () => {
  fakeFetch({ code: 0 });
  expect((await npdcServices.getLayoutUiByTemplateIdAndLayoutId(1, 2)).data).toBeUndefined();
  const fields = [{ fieldKey: "name" }];
  fakeFetch({ code: 0, value: fields });
  expect((await npdcServices.getLayoutUiByTemplateIdAndLayoutId(1, 2)).data).toEqual(fields);
});
