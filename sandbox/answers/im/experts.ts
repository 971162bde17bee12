import type { im as calls } from "@/net/calls/im";
import type { ImExpert } from "@/net/records/ImExpert";
import type { RequestContext } from "../../platform/RequestContext";
import { accountOf } from "../../seed/accountOf";
import { personByAccount, type ChatPerson } from "../../selectors/chats";
import { answersFor } from "../answersFor";

/** Positions of the advisers who are experts for their colleagues. */
const expertPositions = ["资深财富顾问", "高级财富顾问"];

export const experts = answersFor<typeof calls>({
  getExpertList(_sent, request) {
    const { advisers, experts: ofPlatform } = request.state;
    const colleagues = advisers.filter(({ position, usesApp }) => usesApp && expertPositions.includes(position));
    return {
      expertList: expertsWith(colleagues.map(accountOf), request),
      zvExpertList: expertsWith(
        ofPlatform.map(({ account }) => account),
        request,
      ),
    };
  },
});

/** Returns the experts with these accounts, without the adviser who loads the list. */
const expertsWith = (accounts: string[], request: RequestContext): ImExpert[] =>
  accounts
    .filter((account) => account !== accountOf(request.adviser))
    .map((account) => personByAccount(request.state, account))
    .filter((person) => person !== undefined)
    .map((person) => expertRecord(person, request));

const expertRecord = ({ account, name, picture, employeeId, entId }: ChatPerson, request: RequestContext): ImExpert => ({
  identifier: account,
  expertName: name,
  employeeName: name,
  headUrl: request.picture(picture),
  employeeId: employeeId!,
  entId: entId!,
});
