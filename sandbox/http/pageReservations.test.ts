// @vitest-environment node
import { createServer } from "node:http";
import { afterAll, expect, it } from "vitest";
import { Sandbox } from "../Sandbox";
import { example } from "../seed/examples";
import { listen } from "../serve";

const sandbox = new Sandbox({ edition: "kro", log: () => {} });
const server = createServer(sandbox.listener);
afterAll(() => void server.close());

it("accepts an adviser's reservations of insurances and affairs services, and refuses all others", async () => {
  const port = await listen(server, 0, "127.0.0.1");
  const { sessions, state } = sandbox.platform;
  const { token } = sessions.signIn(example.adviser.id);
  const reserve = async (sent: object) => {
    const body = JSON.stringify({ productId: example.affairsProduct.id, customerId: example.customer.id, token, ...sent });
    return (await fetch(`http://127.0.0.1:${port}/reserve`, { method: "POST", body })).json();
  };
  const before = state.reservations.length;
  expect(await reserve({ token: null })).toEqual({ msg: "请重新登录" });
  const { token: refused } = sessions.signIn(example.refusedAdviser.id);
  expect(await reserve({ token: refused })).toEqual({ msg: "请重新登录" });
  expect(await reserve({ customerId: 3001 })).toEqual({ msg: "客户不存在或已不在您的名下" });
  expect(await reserve({ productId: example.investmentProduct.id })).toEqual({ msg: "产品不存在" });
  expect(state.reservations).toHaveLength(before);

  expect([await reserve({}), await reserve({ productId: example.insuranceProduct.productId })]).toEqual([{}, {}]);
  const [affairs, insurance] = state.reservations.slice(before);
  expect([affairs!.serviceId >= 680001, insurance!.serviceId >= 680001]).toEqual([false, true]);
});
