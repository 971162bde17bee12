// @vitest-environment node
import { expect, it } from "vitest";
import type { OwnerContent } from "@/net/records/OwnerContent";
import { adviser } from "../answers/adviser/adviser";
import { forwardings } from "../answers/moments/forwardings";
import { requestBy } from "../platform/requestBy";
import { adviserCard } from "./adviserCard";
import { adviserPage } from "./adviserPage";
import { forwardedPage } from "./forwardedPage";

// These values aren't usable texts: a number, null, a list, an object, and an address that `URL`
// can't parse.
it.each([7, null, ["养老"], { text: "养老" }, "http://["])(
  "shows customers an adviser's card and articles, even if their texts are %j",
  (odd) => {
    const request = requestBy();
    const { state, objects } = request.platform;
    // The cast only quiets the type checker. At run time the odd value reaches the handlers
    // unchanged.
    const text = odd as string;
    void adviser.updateMyCard!({ introduction: text, positionDesc: text }, request);
    expect(adviserPage(request.adviser, state, request.origins)).toContain("林晓峰");

    const output = "/oss/a.html";
    // The object has to be stored under the address in `output`, because its content is what the
    // forwarded page is expected to show.
    objects.set(output, { type: "text/html", content: Buffer.from("三根支柱") });
    const page = { uri: { input: text, output }, title: text, authorName: text, avatar: text };
    const { id } = forwardings.saveOwnerContent!(page, request) as OwnerContent;
    expect(forwardedPage(new URLSearchParams({ value: String(id) }), request.platform, request.origins)).toContain("三根支柱");
    // An odd `input` is accepted above, but an odd `output` must be refused when saving.
    expect(() => forwardings.saveOwnerContent!({ ...page, uri: { input: "", output: text } }, request)).toThrow("文章地址有误");
  },
);

it("shows no picture of an adviser who hasn't uploaded one", () => {
  const { adviser: own, state, origins } = requestBy();
  // Both the small card and the whole page are checked, as each draws the picture through
  // `portrait`.
  own.picture = "";
  for (const page of [adviserCard(own), adviserPage(own, state, origins)]) expect(page).not.toContain('src=""');
});
