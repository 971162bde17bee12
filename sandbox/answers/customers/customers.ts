import { enumType } from "@/common/enumType";
import type { customers as calls } from "@/net/calls/customers";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Customer } from "../../seed/customers";
import { firstId } from "../../seed/examples";
import { nextId } from "../../seed/nextId";
import { queryCustomers, type CustomerQuery } from "../../selectors/customerQuery";
import { customersOf, customerFigures } from "../../selectors/customers";
import { allVisitorsOf } from "../../selectors/visitors";
import { answersFor } from "../answersFor";
import { formFields } from "./customerForm";
import { customerDetail, customerRow, riskNames } from "./customerRecord";
import { ownCustomer } from "./ownCustomer";

export const customers = answersFor<typeof calls>({
  getAllCustomer: (query, request) => request.listPage(rowsOf(ownBook(request), query, request)),
  getIncastCustomer: (query, request) => request.listPage(rowsOf(invested(request), query, request)),
  getOnceCustomer: (query, request) => request.rowsPage(rowsOf(former(request), query, request)),
  searchMarketClue: (query, request) => request.listPage(rowsOf(converted(request), query, request)),
  listInvestor: (query, request) => request.listPage(rowsOf(ownBook(request), query, request)),
  /**
   * Returns all verified customers, with or without a risk evaluation. Their `type` is 1, because the app skips the risk
   * check for customers with `type` 2.
   */
  getMyIdentifiedInvestor: (query, request) =>
    request.rowsPage(rowsOf(ownBook(request).filter(isVerified), query, request).map((row) => ({ ...row, type: 1, status: 1 }))),

  getCustomerInfo: ({ value }, { state, adviser }) => customerDetail(ownCustomer(state, adviser.id, value), state),
  checkOnceCustomer: ({ value }, { state, adviser }) => !customersOf(state, adviser.id).some(({ id }) => id === Number(value)),

  addConsumerRequest(form, request) {
    const { mobile, ...fields } = formFields(form);
    return addCustomer(request, fields, mobile ?? refuse("请输入手机号码")).id;
  },

  updateCustomer(form, { state, adviser }) {
    const customer = ownCustomer(state, adviser.id, form.id);
    const { mobile: _fixed, ...fields } = formFields(form);
    const isLocked =
      customer.authStatus === enumType.customerAuthStatus.VERIFIED ||
      (customer.authStatus === enumType.customerAuthStatus.CHECKING && customer.documentNoType === 1);
    if (isLocked && (fields.name !== customer.name || fields.documentNo !== customer.documentNo))
      refuse("已实名客户的姓名和证件号码不能修改");
    Object.assign(customer, fields);
  },

  deleteConsumer({ value }, { state, adviser }) {
    const customer = ownCustomer(state, adviser.id, value);
    if (!customerFigures(state, customer).canDelete) refuse("该客户已有业务往来，不能删除");
    state.customers.splice(state.customers.indexOf(customer), 1);
  },

  /** Imports all people or none. */
  customerImport({ customers: people = [] }, request) {
    const mobiles = people.map(({ mobile }) => mobile);
    const known = mobiles.find((mobile) => isKnown(request, mobile));
    if (known) refuse(`手机号 ${known} 已是客户，请取消选择后再导入`);
    const repeated = mobiles.find((mobile, index) => mobiles.indexOf(mobile) !== index);
    if (repeated) refuse(`手机号 ${repeated} 选择了两次，请取消一个后再导入`);
    // Adds the last customer first, because the list shows the newest customer at the top.
    for (const { name = "", mobile = "" } of people.toReversed()) addCustomer(request, { name }, mobile);
  },

  mergeMarketingClue({ wechatInfoIdList = [], customerId, transformType }, { state, adviser }) {
    if (!customerId) refuse("请选择客户");
    const { id } = ownCustomer(state, adviser.id, customerId);
    const clues = allVisitorsOf(state, adviser.id).filter(({ visitor }) => wechatInfoIdList.map(Number).includes(visitor.id));
    if (clues.length === 0) refuse("营销线索不存在");
    const conversion = { customerId: id, adviserId: adviser.id, time: Date.now(), way: Number(transformType) };
    for (const { visitor } of clues) state.conversions.push({ ...conversion, visitorId: visitor.id });
  },

  getCustomerChannel: (_sent, { state }) => state.customerSources,
  getCustomerChannelList: ({ name = "" }, request) =>
    request.rowsPage(
      request.state.customerSources.filter((source) => source.name.includes(name)).map(({ id, name: text }) => ({ id, name: text })),
    ),
  riskValue: () => Object.entries(riskNames).map(([id, memo]) => ({ id: Number(id), memo })),
});

/** The source of customers who come from the adviser's own contacts. */
const OWN_RESOURCE = 6;

const isVerified = ({ authStatus }: Customer) => authStatus === enumType.customerAuthStatus.VERIFIED;

const ownBook = ({ state, adviser }: RequestContext) => customersOf(state, adviser.id);

const invested = (request: RequestContext) => ownBook(request).filter((customer) => customerFigures(request.state, customer).signNum > 0);

const converted = (request: RequestContext) => ownBook(request).filter((customer) => customerFigures(request.state, customer).clueNum > 0);

const former = ({ state, adviser }: RequestContext) =>
  state.customers.filter((customer) => customer.former && customer.adviserId === adviser.id);

const rowsOf = (book: Customer[], query: CustomerQuery, request: RequestContext) =>
  queryCustomers(request.state, book, query).map((customer) => customerRow(customer, request));

const isKnown = (request: RequestContext, mobile: unknown) => ownBook(request).some((customer) => customer.mobile === mobile);

function addCustomer(request: RequestContext, fields: Partial<Customer>, mobile: string): Customer {
  const { state, adviser } = request;
  if (!/^1\d{10}$/.test(mobile)) refuse("手机号码不正确");
  if (isKnown(request, mobile)) refuse(`手机号 ${mobile} 已是您的客户`);
  const id = nextId(state, "customers");
  const customer: Customer = {
    name: "",
    source: OWN_RESOURCE,
    ...fields,
    id,
    investorId: firstId.account + id,
    adviserId: adviser.id,
    mobile,
    createTime: Date.now(),
    riskValue: 0,
    authStatus: 0,
  };
  state.customers.push(customer);
  return customer;
}
