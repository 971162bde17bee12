// @vitest-environment node
import dayjs from "dayjs";
import { expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import type { api } from "@/net/api";
import type { ReplyData } from "@/net/normalizeReply";
import { recordForward } from "../changes/recordForward";
import { recordVisit } from "../changes/recordVisit";
import { requestBy } from "../platform/requestBy";
import type { CallName } from "../platform/routes";
import { example } from "../seed/examples";
import { talentBoardOf } from "../selectors/visits";
import { answers } from "./index";

type Reply<Name extends CallName> = Required<NonNullable<ReplyData<Awaited<ReturnType<(typeof api)[Name]>>>>>;

const request = requestBy(example.adviser.id, undefined, { number: 1, size: 10_000 });
const ask = <Name extends CallName>(name: Name, sent: Record<string, unknown> = {}) => answers[name]!(sent, request) as Reply<Name>;

const sum = (numbers: (number | undefined)[]) => numbers.reduce<number>((total, number = 0) => total + number, 0);

const today = dayjs().format("YYYY-MM-DD");
const ever = { startDate: "2018-01-01", endDate: today };
const daily = (name: "getStatisticTrendReceiver" | "getStatisticTrendShareSelf" | "getStatisticTrendShareOther" | "getStatisticInVestor") =>
  Object.values(ask(name, ever));

const clues = (query?: Record<string, unknown>) => ask("getRelatedMarketClueList", query).content;
const converted = { investorStatus: "INITIALIZED", register: true };
const standings = [converted, { investorStatus: "INITIALIZED", register: false }, { investorStatus: "ARCHIVED" }];

/** Returns each figure from every call that contains it. */
function figures(): Record<string, (number | undefined)[]> {
  const now = ask("getStatisticToday");
  const people = daily("getStatisticTrendReceiver");
  const newcomers = daily("getStatisticInVestor");
  const ownShares = daily("getStatisticTrendShareSelf");
  const forwards = daily("getStatisticTrendShareOther");
  const visitors = ask("getInvestorList");
  const visits = ask("getAlarmView").content.filter(({ header }) => header?.type === "VIEW");
  const customers = ask("searchMarketClue").list;
  const board = new Map(talentBoardOf(request.state, today).map(({ adviserId, num }) => [adviserId, num]));
  return {
    everybody: [
      now.totalReceiverNumber,
      visitors.totalElements,
      clues().length,
      sum(standings.map((query) => clues(query).length)),
      Number(ask("getMarketingInvestorCount")),
      sum(newcomers),
    ],
    "people today": [now.receiverNumber, people.at(-1), board.get(request.adviser.id)],
    "new today": [ask("getTodayNew").totalElements, newcomers.at(-1)],
    "own shares": [now.totalShareSelfNumber, sum(ownShares), ask("getAlarmShareSelf").totalElements],
    "own shares today": [now.shareSelfNumber, ownShares.at(-1)],
    "friends' forwards": [now.totalShareOtherNumber, sum(forwards), ask("getAlarmShareOther").totalElements],
    "friends' forwards today": [now.shareOtherNumber, forwards.at(-1)],
    visits: [
      visits.length,
      sum(visitors.content.map(({ accessCount }) => accessCount)),
      sum(ask("getStatisticClue", ever).map(({ accessCount }) => accessCount)),
    ],
    "converted visitors": [
      clues(converted).length,
      sum(customers.map(({ id }) => clues({ registerId: id }).length)),
      sum(customers.map(({ id }) => ask("getCustomerInfo", { value: id }).clueNum)),
    ],
  };
}

/**
 * Returns a list for each figure of a visitor or share. It contains the figure as each call reports it, so all its values
 * should be equal.
 */
function details(): (number | undefined)[][] {
  const clueOf = new Map(clues().map((clue) => [clue.wechatInfoId, clue]));
  const ofVisitors = ask("getInvestorList").content.flatMap(({ wechatId: wechatInfoId, accessCount, accessTime }) => {
    const path = ask("getNewAddPath", { wechatInfoId });
    const visits = ask("getMarketClueList", { wechatInfoId }).content.filter(({ type }) => type === "VIEW");
    return [
      [accessCount, path.viewNumber, clueOf.get(wechatInfoId!)?.accessTimes, visits.length],
      [accessTime, path.totalDuration, sum(visits.map(({ duration }) => duration))],
    ];
  });
  const ofShares = ask("getAlarmShareSelf").content.map(({ shareId, receiverNumber }) => {
    const detail = ask("getAlarmShareSelfDetail", { shareId });
    return [receiverNumber, detail.receiverNumber, detail.shareDetailModels.content?.length];
  });
  return [...ofVisitors, ...ofShares];
}

const differ = (numbers: unknown[]) => new Set(numbers).size > 1;

it("returns the same figures of the adviser's shares and visitors in all calls, also after further visits", () => {
  const { state } = request;
  let before = figures();
  /** Checks that all calls agree, and returns by how much each figure has grown since the last check. */
  const changes = () => {
    const now = figures();
    expect(Object.entries(now).filter(([, numbers]) => differ(numbers))).toEqual([]);
    expect(details().filter(differ)).toEqual([]);
    const growth = Object.entries(now).map(([name, [number]]) => [name, number! - before[name]![0]!]);
    before = now;
    return Object.fromEntries(growth.filter(([, by]) => by !== 0));
  };
  expect(changes()).toEqual({});

  ask("momentForward", { id: "new", type: "SHARE_CHAT", "respondent.realm": "HEADLINE", "respondent.entityId": state.headlines[0]!.id });
  expect(changes()).toEqual({ "own shares": 1, "own shares today": 1 });

  const someone = { everybody: 1, "people today": 1, "new today": 1, visits: 1 };
  const client = recordVisit(state, "new")!;
  expect(changes()).toEqual(someone);

  const forward = recordForward(state, client.viewId)!;
  expect(changes()).toEqual({ "friends' forwards": 1, "friends' forwards today": 1 });
  const wife = recordVisit(state, forward.id)!;
  expect(changes()).toEqual(someone);

  const wechatInfoIdList = [client, wife].map(({ visitorId }) => String(visitorId));
  const transformType = enumType.clueTransformType.REGISTER;
  ask("mergeMarketingClue", { wechatInfoIdList, customerId: example.idleCustomer.id, transformType });
  expect(changes()).toEqual({ "converted visitors": 2 });
  const registration = { shareRegisterSourceStr: "财经早报", registerTime: state.conversions.at(-1)!.time };
  expect(ask("getCustomerInfo", { value: example.idleCustomer.id })).toMatchObject({ clueNum: 2, ...registration });
});
