/*
 * Tests how attached services are loaded, shown and handed to the picker, with faked replies.
 * `list` answers the request for the list, and `getProductPage` answers for each service by its
 * id, refusing only 2. `open` uses a real `Screen` with its `showModal` and `showToast` replaced,
 * and `shown` and `ticked` read the latest calls of the spies.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { api, enumType } from "@/common";
import { invalidate } from "@/net/liveData";
import type { ChosenService } from "@/net/records/ChosenService";
import type { PickedProduct } from "@/net/records/PickableProduct";
import { Screen } from "@/uiKit";
import { adviser, mockCall } from "@tests/support/screens";
import { PageServices } from "./PageServices";

const list = vi.fn<typeof api.getMarketingList>();
const busy = { success: false, code: 1, msg: "服务繁忙" };
const entry = (id: number) => ({ id, position: "OWNER_CONTENT", entity: { realm: "PRODUCT", entityId: id } });
/**
 * What the picker should receive for a service. `pick` also adds a `name`, but it is undefined for
 * these records, and `toEqual` ignores that.
 */
const picked = (id: number, isWithdrawn = false) => ({ id, firstProperty: 1, isWithdrawn });

const showModal = vi.fn<(screen: string, params: object) => void>();
const showToast = vi.fn<(text?: string) => void>();
const show = vi.fn<(services: readonly ChosenService[]) => void>();
const ticked = () => (showModal.mock.lastCall![1] as { addIds: PickedProduct[] }).addIds;
/**
 * A service whose record was refused has no entity, so it gives undefined at its place in the
 * list.
 */
const shown = () => show.mock.lastCall?.[0].map(({ entry: one }) => one?.entity && "id" in one.entity && one.entity.id);

let screen: Screen;

function open(): PageServices {
  screen = new Screen({});
  Object.assign(screen, { showModal, showToast, state: { ...screen.state, user: adviser } });
  return new PageServices(screen, { entries: [{ position: "OWNER_CONTENT" }], picker: { type: enumType.type.forwardAssist } }, show);
}

beforeEach(() => {
  for (const spy of [showModal, showToast, show]) spy.mockReset();
  // The list is refused unless a test sets another reply.
  mockCall("getMarketingList", list.mockReset().mockResolvedValue(busy));
  vi.spyOn(api, "getProductPage").mockImplementation(async ({ id }) => (id === 2 ? busy : ({ success: true, data: { id } } as never)));
});

// Closing the screen ends the subscription that `load` made.
afterEach(() => screen.componentWillUnmount());

it("marks a service as withdrawn in the picker if its record was refused", async () => {
  list.mockResolvedValue({ success: true, param: { content: [entry(1), entry(2)] } });
  const services = open();
  await services.load();
  expect(shown()).toEqual([1, undefined]);
  expect(showToast).toHaveBeenCalledWith("服务繁忙");
  await services.pick();
  // Service 2 must stay in this list although its record is missing, because the picker's choice
  // replaces the whole list.
  expect(ticked()).toEqual([picked(1), picked(2, true)]);
});

it("shows no error after a failed reload, because it would replace the message of a save", async () => {
  list.mockResolvedValueOnce({ success: true, param: { content: [entry(1)] } });
  const services = open();
  await services.load();
  list.mockResolvedValue({ success: true, param: { content: [entry(1), entry(2)] } });
  services.reload();
  // `reload` returns no promise, so the test has to wait for the result.
  await vi.waitFor(() => expect(shown()).toEqual([1, undefined]));
  expect(showToast).not.toHaveBeenCalled();
});

it("doesn't open the picker before the current list has loaded", async () => {
  const services = open();
  await services.load();
  // A refused list comes without data, so `load` finds no `failure` to show. The error only
  // appears once the adviser asks for the picker.
  expect(showToast).not.toHaveBeenCalled();
  await services.pick();
  expect(showToast).toHaveBeenCalledWith("服务繁忙");
  expect(showModal).not.toHaveBeenCalled();

  list.mockResolvedValue({ success: true, param: { content: [entry(1)] } });
  // `pick` requests the list again after the earlier failure, without another `load`.
  await services.pick();
  expect(ticked()).toEqual([picked(1)]);
});

it("shows the saved services, and starts the picker with them, even if the reply is slow", async () => {
  list.mockResolvedValueOnce({ success: true, param: { content: [entry(1)] } });
  const services = open();
  await services.load();
  // Replaced as soon as the promise below is created, so that the test decides when the reply
  // arrives.
  let answer = (_reply: Awaited<ReturnType<typeof list>>) => {};
  list.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  // Marks the loaded list as outdated, so `pick` must wait for a new one.
  invalidate("getMarketingList");
  const picking = services.pick();
  // The old list stays on the page while the reply is pending.
  expect(shown()).toEqual([1]);
  // The ids are in descending order to show that the order of the reply is kept.
  answer({ success: true, param: { content: [entry(4), entry(3)] } });
  await picking;
  expect(shown()).toEqual([4, 3]);
  expect(ticked()).toEqual([picked(4), picked(3)]);
});
