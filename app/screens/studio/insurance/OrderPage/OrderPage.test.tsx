/*
 * Plays the insurance site's part against a rendered order screen. Load events go in through the
 * frame, and requests arrive as `message` events on the window. What the screen does in return is
 * read from a fake `postMessage`, a spy on `showModal` and the number of calls to `load`.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, onTestFinished, vi } from "vitest";
import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import { Query } from "@/net/Query";
import { renderAsync, mockCall, signIn } from "@tests/support/screens";
import { OrderPage } from "./OrderPage";

it("sends `loadEnd` to the page once, opens the files on request, and reloads the reservations when it closes", async () => {
  // Hides the error that the frame prints in tests, where it can't load anything.
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  env.kro = { ...env.kro, insH5: "https://ins.example" };
  await signIn({ token: "t&1", name1: "a+b=", deptCode: "D1" });
  const show = vi.spyOn(OrderPage.prototype, "showModal").mockReturnValue();
  const load = vi.fn<typeof api.getMyReservation>().mockResolvedValue({ success: true });
  mockCall("getMyReservation", load);
  // This subscription causes the first call of `load`, and the second one after the unmount. The
  // screen itself only invalidates the reservations.
  onTestFinished(new Query(() => api.getMyReservation({})).subscribe(() => {}));
  const { unmount } = await renderAsync(<OrderPage reservationId={5} />);
  const frame = dom.getByTitle<HTMLIFrameElement>("网页内容");
  // `t&1` and `a+b=` contain characters that have a meaning in a query string, so this also checks
  // that they are escaped.
  expect(frame.src).toBe("https://ins.example/order?isrn=1&departmentCode=D1&reservationId=5&entId=11&tokens=t%261&appkey=a%2Bb%3D");

  const source = { postMessage: vi.fn<(text: string) => void>() };
  // `source` takes the place of the frame's window: it receives what the screen posts and is named
  // as the sender of the messages below.
  Object.defineProperty(frame, "contentWindow", { value: source });
  for (let page = 0; page < 2; page++) fireEvent.load(frame);
  expect(source.postMessage.mock.calls.filter(([text]) => text === "loadEnd")).toHaveLength(1);

  const askForFiles = (data?: object) =>
    act(() => {
      // A page can open screens only after it has been touched.
      vi.spyOn(document, "activeElement", "get").mockReturnValue(frame);
      const sent = { data: JSON.stringify({ name: "underwriteFiles", data }), origin: "https://ins.example", source };
      window.dispatchEvent(Object.assign(new Event("message"), sent));
    });
  // Without an id the screen shows a toast and opens nothing, so `show` has a single call at the
  // end.
  askForFiles();
  dom.getByText("预约单id为空");
  askForFiles({ id: 5 });
  expect(show.mock.calls).toEqual([[screenName.STUDIO_APPOINT_INSURANCE_UPLOAD, { reservationId: 5 }]]);
  expect(load).toHaveBeenCalledOnce();
  unmount();
  expect(load).toHaveBeenCalledTimes(2);
});
