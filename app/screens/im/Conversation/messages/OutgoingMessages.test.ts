/*
 * Drives the sending queue against mocked network calls that stay pending until a test settles
 * them, so the order of sends and uploads can be controlled. The tests add texts or pictures, wait
 * until the expected sends are recorded, settle a call and look at `messages`. The next message
 * isn't sent before the current one is answered, so waiting and answering have to alternate.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { imInfoStorage } from "@/storage/imInfoStorage";
import { adviser, signIn } from "@tests/support/screens";
import { OutgoingMessages, getOutgoingMessages } from "./OutgoingMessages";

const partner = { convType: 1, sender: "im105" };

type Reply = ApiResult<{ random: number | string }>;

/** Functions that resolve the pending calls, by the sent text or the uploaded file. */
let sends: Map<string, (reply: Reply) => void>;
let uploads: Map<string, (isStored: boolean) => void>;
let outgoing: OutgoingMessages;

beforeEach(async () => {
  await signIn();
  // With a stored account, the sender is found without a call to `getImUserInfo`.
  await imInfoStorage.saveImInfo({ identifier: "im101", userSig: "s", sdkAppid: 1 });
  sends = new Map();
  uploads = new Map();
  vi.spyOn(api, "sendMessage").mockImplementation(({ msgText }) => new Promise((resolve) => sends.set(msgText, resolve)));
  vi.spyOn(api, "upload").mockImplementation(({ sourceFile }) => new Promise((resolve) => uploads.set(sourceFile, resolve)));
  // Built directly instead of with `getOutgoingMessages`, whose map would carry messages from one
  // test into the next.
  outgoing = new OutgoingMessages(partner, adviser);
});

/**
 * An uploaded picture gets a new UUID in its address, so the address is replaced by a fixed word
 * that can be compared.
 */
const sent = () => vi.mocked(api.sendMessage).mock.calls.map(([{ msgText }]) => msgText.replace(/^\[!.*\/im\/[-\w]+\.png\]$/, "图片"));
const untilSent = (...texts: string[]) => vi.waitFor(() => expect(sent()).toEqual(texts));
/**
 * A map keeps the order of insertion, so the last entry is the latest call as long as the texts
 * differ.
 */
const answer = (reply: Reply) => [...sends.values()].at(-1)!(reply);
const pictures = (...uris: string[]) => uris.forEach((uri) => outgoing.sendPicture({ uri, name: "image.jpg" }));

it("sends one message at a time, in their order", async () => {
  for (const text of ["一", "二", "三"]) outgoing.sendText(text);
  expect(outgoing.messages).toHaveLength(3);
  await untilSent("一");
  answer({ success: true, data: { random: 11 } });
  await untilSent("一", "二");
  // A refusal doesn't break the chain: 二 stays in the list as failed, and 三 is sent next.
  answer({ success: false, code: 1 });
  await untilSent("一", "二", "三");
  expect(vi.mocked(api.sendMessage).mock.calls[0]).toEqual([{ fromIdentifier: "im101", toIdentifier: "im105", msgText: "一" }]);
  expect(outgoing.messages).toMatchObject([{ msgText: "二", status: "send_failed" }, { msgText: "三" }]);
});

it("uploads pictures in parallel and sends them in their order, without delaying texts", async () => {
  pictures("blob:1", "blob:2", "blob:3");
  outgoing.sendText("看看这几张");
  expect([...uploads.keys()]).toEqual(["blob:1", "blob:2", "blob:3"]);
  // Picture 3 is stored first but waits for 1 and 2. The failed upload of 2 gives no address, so 2
  // is skipped and 3 follows 1.
  uploads.get("blob:3")!(true);
  uploads.get("blob:2")!(false);
  await untilSent("看看这几张");
  answer({ success: true, data: { random: 11 } });
  uploads.get("blob:1")!(true);
  await untilSent("看看这几张", "图片");
  answer({ success: true, data: { random: 21 } });
  await untilSent("看看这几张", "图片", "图片");
  expect(outgoing.messages).toMatchObject([{ msgText: "[!blob:2]", imageUploadStatus: "failed" }, { msgText: "[!blob:3]" }]);
});

it("stores that a message without a reply may have arrived, unlike a refused one", async () => {
  outgoing.sendText("在吗");
  await untilSent("在吗");
  // A reply without a code counts as lost, so the text is kept to recognise the platform's copy
  // later. The refusal with a code below clears it.
  answer({ success: false, msg: "网络异常" });
  await vi.waitFor(() => expect(outgoing.messages).toMatchObject([{ status: "send_failed", unconfirmedText: "在吗" }]));
  outgoing.sendText("您好");
  await untilSent("在吗", "您好");
  answer({ success: false, code: 410045, msg: "您已不在群聊中" });
  await vi.waitFor(() => expect(outgoing.messages[1]).toMatchObject({ status: "send_failed", unconfirmedText: undefined }));
});

it("sends nothing after another adviser has signed in", async () => {
  pictures("blob:1");
  // The account is checked when the message's turn comes, not when it is added, so a change during
  // the upload still stops it.
  await signIn({ id: 105 });
  uploads.get("blob:1")!(true);
  await vi.waitFor(() => expect(outgoing.messages).toMatchObject([{ status: "send_failed" }]));
  expect(api.sendMessage).not.toHaveBeenCalled();
});

it("continues after the adviser returns to the chat, with their new picture", () => {
  getOutgoingMessages(partner, adviser).sendText("一");
  // The key contains the ids of the adviser and the partner but not the picture, so this returns
  // the same object. 一 keeps the writer's fields from when it was added.
  const again = getOutgoingMessages(partner, { ...adviser, pictureUrl: "new.png" });
  again.sendText("二");
  expect(again.messages.map(({ msgText, fromImage }) => [msgText, fromImage])).toEqual([
    ["一", undefined],
    ["二", "new.png"],
  ]);
});
