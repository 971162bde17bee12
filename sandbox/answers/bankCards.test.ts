// @vitest-environment node
import { expect, it } from "vitest";
import { requestBy } from "../platform/requestBy";
import type { RequestContext } from "../platform/RequestContext";
import { example, firstId } from "../seed/examples";
import { bankCards } from "./bankCards";

const [certified, fromContract, free] = [0, 1, 2].map((index) => firstId.bankCard + index);

it("deletes only the cards that advisers may delete, and only those of their own customers", () => {
  const own = requestBy();
  const stranger = requestBy(example.independentAdviser.id, own.platform);
  const remove = (id: number | undefined, request: RequestContext) => () => bankCards.deleteBankCard!({ id }, request);

  for (const id of [certified, fromContract]) expect(remove(id, own)).toThrow("不能修改或删除");
  expect(remove(free, stranger)).toThrow("不在您的名下");
  remove(free, own)();
  expect(own.state.bankCards.map(({ id }) => id)).toEqual([certified, fromContract]);
});
