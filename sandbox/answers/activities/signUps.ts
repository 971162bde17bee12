import { enumType } from "@/common/enumType";
import type { ActivitySignupStatus } from "@/common/enumType/content";
import type { activities as calls } from "@/net/calls/activities";
import type { EnrollmentRemarks, SignupQuery, SignupRecord } from "@/net/records/SignupRecord";
import { dateTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import type { Activity } from "../../seed/activities";
import type { Adviser } from "../../seed/advisers";
import { nextId } from "../../seed/nextId";
import type { SignUp } from "../../seed/signUps";
import { freePlaces, isSignedUp, peopleIn, signUpFor } from "../../selectors/activities";
import { partnersOf } from "../../selectors/partners";
import { customerOf } from "../../selectors/reservations";
import { signedReservations } from "../../selectors/signings";
import { answersFor, type Sent } from "../answersFor";
import { customerRow } from "../customers/customerRecord";
import { ownCustomer } from "../customers/ownCustomer";
import { activityBy, activityRecord } from "./activities";

const { PENDING, PASSED, UN_SIGN_UP, INVALID } = enumType.activitySignupStatus;

const MAX_PEOPLE = 1000;

export const signUps = answersFor<typeof calls>({
  activityApply({ acNo, customerId, ...remarks }, { state, adviser }) {
    const customer = ownCustomer(state, adviser.id, customerId);
    const activity = activityBy(state, acNo);
    if (activity.isWithdrawn) refuse("活动已取消");
    if (activity.end < Date.now()) refuse("活动已结束");
    const known = signUpFor(state, activity.no, customer.id);
    if (known && isSignedUp(known)) refuse("该客户已报名");
    const application = { time: Date.now(), status: PENDING, ...remarksIn(remarks) };
    expectPlaces(state, activity, peopleIn(application));
    if (known) Object.assign(known, application);
    else {
      const id = nextId(state, "signUps");
      state.signUps.push({ id, activityNo: activity.no, customerId: customer.id, adviserId: adviser.id, ...application });
    }
  },

  activitySignUpInfo({ id }, request) {
    const { name, number, note, status } = ownSignUp(id, request);
    return { id: Number(id), remarkName: name, remarkNumber: number?.toString(), signUpDes: note, signupStatus: status };
  },
  activitySignUpInfoUpdate({ id, ...remarks }, request) {
    const signUp = ownSignUp(id, request);
    if (signUp.status !== PENDING) refuse("报名已审核，不能修改");
    const changed = remarksIn(remarks);
    expectPlaces(request.state, activityBy(request.state, signUp.activityNo), peopleIn(changed) - peopleIn(signUp));
    Object.assign(signUp, changed);
  },

  activitySignUpRecord: (query, request) => request.rowsPage(rowsOf(query, request)),
  signupRecordCustomerNew: (query, request) => request.rowsPage(rowsOf(query, request, (signUp) => !hadContract(signUp, request.state))),
  signupRecordCustomerOld: (query, request) => request.rowsPage(rowsOf(query, request, (signUp) => hadContract(signUp, request.state))),

  outsideadvisorIsExist: ({ acNo }, request) => partnersWithSignUps(acNo, request).length > 0,
  outsideadvisorCount: ({ acNo }, request) => ({
    outsideAdvisorAllCusCount: partnersWithSignUps(acNo, request).reduce((sum, { count }) => sum + count, 0),
  }),
  outsideadvisorList: ({ acNo }, request) =>
    request.rowsPage(
      partnersWithSignUps(acNo, request).map(({ partner, count }) => ({
        outsideAdvisorId: partner.id,
        outsideAdvisorName: partner.name,
        outsideAdvisorPhone: partner.mobile,
        pictureUrl: request.picture(partner.picture),
        outsideAdvisorCusCount: count,
      })),
    ),

  /** Returns the activities for which the customer is signed up. The latest sign-up is first. */
  signupRecordMy({ customerId }, request) {
    const numbers = signUpsOf(customerId, request).map(({ activityNo }) => activityNo);
    const signedUpFor = numbers.flatMap((number) => request.state.activities.filter(({ no }) => no === number));
    return request.rowsPage(
      signedUpFor.map((activity) => {
        const { no, name, ...others } = activityRecord(activity, request);
        return { ...others, acNo: no, acName: name };
      }),
    );
  },
  signupRecordMyCount: ({ customerId }, request) => signUpsOf(customerId, request).length,
});

function remarksIn({ remarkName, remarkNumber, signUpDes }: Sent<EnrollmentRemarks>): Pick<SignUp, "name" | "number" | "note"> {
  const number = Number.parseInt(remarkNumber ?? "", 10);
  if (number > MAX_PEOPLE) refuse(`参会人数最多${MAX_PEOPLE}人`);
  return { name: remarkName || undefined, number: Number.isNaN(number) ? undefined : number, note: signUpDes || undefined };
}

/** Refuses to sign up more people than there are places. */
function expectPlaces(state: State, activity: Activity, added: number): void {
  const free = Math.max(0, freePlaces(state, activity));
  if (added > free) refuse(free > 0 ? `名额不足，只能再报${free}人` : "名额已满");
}

/** Returns the customer's current sign-ups, newest first. */
function signUpsOf(customerId: unknown, { state, adviser }: RequestContext): SignUp[] {
  const { id } = ownCustomer(state, adviser.id, customerId);
  return state.signUps.filter((signUp) => signUp.customerId === id && isSignedUp(signUp)).toSorted((a, b) => b.time - a.time);
}

const ownSignUp = (id: unknown, { state, adviser }: RequestContext): SignUp =>
  state.signUps.find((signUp) => signUp.id === Number(id) && signUp.adviserId === adviser.id) ?? refuse("报名信息不存在");

/** Whether the customer already had a contract when signing up. Customers without one are listed as new. */
const hadContract = ({ customerId, time }: SignUp, state: State): boolean =>
  signedReservations(state, { customerId }).some(({ signDate }) => signDate! <= time);

/** Returns the adviser's sign-ups for an activity, including cancelled ones, but not those of deleted customers. */
const signUpsBy = ({ id }: Adviser, acNo: unknown, state: State): SignUp[] =>
  state.signUps.filter((signUp) => signUp.adviserId === id && signUp.activityNo === acNo && customerOf(signUp, state));

const partnersWithSignUps = (acNo: unknown, request: RequestContext) =>
  partnersOf(request.state, request.adviser)
    .map((partner) => ({ partner, count: signUpsBy(partner, acNo, request.state).length }))
    .filter(({ count }) => count > 0);

/** Returns the sign-ups of the adviser or of one of their partners, newest first. */
function rowsOf(query: Sent<SignupQuery>, request: RequestContext, isWanted: (signUp: SignUp) => boolean = () => true): SignupRecord[] {
  const id = Number(query.innerAdvisorId ?? query.outSideAdvisorId ?? query.outsideAdvisorId);
  const adviser =
    [request.adviser, ...partnersOf(request.state, request.adviser)].find((one) => one.id === id) ?? refuse("该顾问未与您合作");
  return signUpsBy(adviser, query.acNo, request.state)
    .filter(isWanted)
    .toSorted((a, b) => b.time - a.time)
    .map((signUp) => signUpRecord(signUp, request));
}

/** Status codes that only the sign-up list uses. The app chooses the colours by the code. */
const states: Readonly<Record<ActivitySignupStatus, [code: number, text: string]>> = {
  [PENDING]: [4, "待审核"],
  [PASSED]: [5, "已通过"],
  [INVALID]: [3, "已失效"],
  [UN_SIGN_UP]: [1, "已取消"],
};

function signUpRecord(signUp: SignUp, request: RequestContext): SignupRecord {
  const { id, customerId, time, status } = signUp;
  const { name, mobile, pictureUrl } = customerRow(customerOf(signUp, request.state)!, request);
  const [activityStatus, activityStatusStr] = states[status];
  return {
    id,
    customerId,
    customerName: name,
    customerMobile: mobile,
    cusPictureUrl: pictureUrl,
    signupTime: dateTimeText(time),
    activityStatus,
    activityStatusStr,
  };
}
