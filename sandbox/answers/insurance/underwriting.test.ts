// @vitest-environment node
import { expect, it } from "vitest";
import type { InsuranceReservationFiles, UnderwritingFile } from "@/net/records/UnderwritingFile";
import { requestBy, withFiles } from "../../platform/requestBy";
import { example } from "../../seed/examples";
import { statesOf } from "../../selectors/reservationStates";
import { underwriting } from "./underwriting";

const request = requestBy();
const { id: reservationId, no } = example.underwrittenInsurance;
const held = () => underwriting.insReservationInfo!({ reservationId }, request) as InsuranceReservationFiles;
const save = (...fileAddressVOs: UnderwritingFile[]) => underwriting.insUploadInfo!({ fileAddressVOs }, request);

it("passes an insurance once the missing files were added, and deletes those that the adviser has removed", async () => {
  const before = held();
  const [first, second] = before.fileAddressVOMap!.healthReport!;
  const file = new File(["正面"], "正面.jpg", { type: "image/jpeg" });
  const stored = await underwriting.insUploadFile!({}, withFiles(request, file));
  const [[fileName, fileAddress]] = Object.entries(stored as Record<string, string>) as [[string, string]];
  const added = { ...first!, id: "", fileAttribute: "cards", fileName, fileAddress };
  const stateOf = () => statesOf(request.state.reservations.find((one) => one.no === no)!).policyState;

  expect(() => save({ ...first!, flag: true }, added, { ...added, fileAddress: "blob:http://phone/1" })).toThrow("文件尚未上传");
  expect([held(), stateOf()]).toEqual([before, "POLICY_UNDERWRITING_FAIL"]);
  // Saves twice, because the app sends the files again if it has received no reply.
  for (let attempt = 1; attempt <= 2; attempt++) save({ ...first!, flag: true }, second!, added);
  expect(held().fileAddressVOMap).toEqual({ healthReport: [second], cards: [expect.objectContaining({ fileName, fileAddress })] });
  expect(stateOf()).toBe("POLICY_UNDERWRITING_SUCCESS");
});
