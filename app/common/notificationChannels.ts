/**
 * Ties each notification channel to the arguments of its listeners and to the names of its
 * operations. `ChannelArguments` is the source of the channel names: the check at the end of
 * `notificationChannels` rejects a channel that is missing from the table or unknown to the
 * interface. A new channel therefore needs an entry in both. The code here holds no listeners and
 * sends nothing; it only gives types and names. The `LeftDrawer` types describe what two of the
 * channels carry.
 */
export interface LeftDrawerOption {
  title: string;
  check?: boolean;
}

/** The menu that a screen shows in the left drawer. An option may have further fields, which the screen gets back when it is chosen. */
export interface LeftDrawerOptions {
  title: string;
  /**
   * An option with further fields still fits this type, but reading those fields needs a narrower
   * type or a cast.
   */
  options: LeftDrawerOption[];
  /** The selected entry. */
  current?: LeftDrawerCurrent;
}

/**
 * Serves both as the selection that comes with a menu and as the argument of
 * `LeftDrawerCurrentChannel`.
 */
export interface LeftDrawerCurrent {
  index: number;
  /**
   * May be absent, so a reader can rely only on `index`.
   */
  option?: LeftDrawerOption;
}

/** The arguments that the listeners of each channel receive. */
export interface ChannelArguments {
  /**
   * The tag can be left out, so a listener must also handle undefined.
   */
  InvestorChannel: [tag?: "add" | "edit" | "delete"];
  /**
   * An empty tuple means that listeners learn only that something happened, not what, and have to
   * get the new data themselves.
   */
  InvestorTrackingChannel: [];
  InvestorAttachmentChannel: [];
  ReceiveMessageChannel: [];
  /**
   * Unlike the tag of `InvestorChannel`, the change must be given.
   */
  OfflineCourseChannel: [change: "add" | "delete"];
  CollegeHomeChannel: [];
  /**
   * The second argument has the type unknown, so a listener has to check or cast it before reading
   * its fields.
   */
  HeadlineFinance: [kind: "REPLACE" | "COMMENT", itemOrComment: unknown, blockId: number | string];
  InsuranceHelperChannel: [];
  StrategysChannel: [tag?: "edit"];
  /**
   * Carries a whole menu, including its title and, if there is one, the current selection.
   */
  LeftDrawerOptionsChannel: [options: LeftDrawerOptions];
  LeftDrawerCurrentChannel: [current: LeftDrawerCurrent];
  ImLoginSuccessChannel: [];
  /**
   * The argument is optional and of unknown type, so a listener can't assume that it is there or
   * what it contains.
   */
  ImConversationRefreshChannel: [subscription?: unknown];
  ImDetailChannel: [];
  ImQuitGroupChannel: [groupId: string];
  ImFloatWindowPositionChannel: [];
  /**
   * The label `unreadCount` is only for readers: TypeScript checks that the argument is a number,
   * not what it counts.
   */
  TalentRefreshChannel: [unreadCount: number];
  /** A value of `productFirstProperty`. */
  CategoryChannel: [family: number];
}

/** The names of each channel's operations. They follow no pattern, so they are listed. */
export const notificationChannels = {
  InvestorChannel: {
    add: "updateInvestorListener",
    notify: "updateInvestor",
    remove: "removeUpdateInvestorListeners",
  },
  InvestorTrackingChannel: {
    add: "updateInvestorTrackingListener",
    notify: "updateInvestorTracking",
    remove: "removeInvestorTrackingListener",
  },
  InvestorAttachmentChannel: {
    add: "addInvestorAttachmentListeners",
    notify: "updateInvestorAttachmentListeners",
    remove: "removeInvestorAttachmentListeners",
  },
  ReceiveMessageChannel: {
    add: "addReceiveMessageListeners",
    notify: "updateReceiveMessageListeners",
    remove: "removeReceiveMessageListeners",
  },
  OfflineCourseChannel: {
    add: "addOfflineCourseListeners",
    notify: "updateOfflineCourseListeners",
    remove: "removeOfflineCourseListeners",
  },
  CollegeHomeChannel: {
    add: "addCollegeHomeListener",
    notify: "updateCollegeHomeListener",
    remove: "removeCollegeHomeListener",
  },
  HeadlineFinance: {
    add: "addheadlineFinanceListeners",
    notify: "updateheadlineFinanceListeners",
    remove: "removeheadlineFinanceListeners",
  },
  InsuranceHelperChannel: {
    add: "addInsuranceHelperListeners",
    notify: "updateInsuranceHelper",
    remove: "removeInsuranceHelperListeners",
  },
  StrategysChannel: {
    add: "addStrategysListeners",
    notify: "updateStrategys",
    remove: "removeStrategysListeners",
  },
  LeftDrawerOptionsChannel: {
    add: "addLeftDrawerOptionsListeners",
    notify: "updateLeftDrawerOptionsListeners",
    remove: "removeLeftDrawerOptionsListeners",
    removeAll: "removeAllLeftDrawerOptionsListeners",
  },
  LeftDrawerCurrentChannel: {
    add: "addLeftDrawerCurrentListeners",
    notify: "updateLeftDrawerCurrentListeners",
    remove: "removeLeftDrawerCurrentListeners",
    removeAll: "removeAllLeftDrawerCurrentListeners",
  },
  ImLoginSuccessChannel: {
    add: "addImLoginSuccessListeners",
    notify: "updateImLoginSuccessListeners",
    remove: "removeImLoginSuccessListeners",
  },
  ImConversationRefreshChannel: {
    add: "addImConversationRefreshListeners",
    notify: "updateImConversationRefreshListeners",
    remove: "removeImConversationRefreshListeners",
  },
  ImDetailChannel: {
    add: "addImDetailListeners",
    notify: "updateImDetailListeners",
    remove: "removeImDetailListeners",
  },
  ImQuitGroupChannel: {
    add: "addImQuitGroupListeners",
    notify: "updateImQuitGroupListeners",
    remove: "removeImQuitGroupListeners",
  },
  ImFloatWindowPositionChannel: {
    add: "addImFloatWindowPositionListeners",
    notify: "updateImFloatWindowPositionListeners",
    remove: "removeImFloatWindowPositionListeners",
  },
  TalentRefreshChannel: {
    add: "addTalentRefreshListeners",
    notify: "updateTalentRefreshListeners",
    remove: "removeTalentRefreshListeners",
  },
  CategoryChannel: {
    add: "addCategoryListeners",
    notify: "updateCategory",
    remove: "removeCategoryListeners",
  },
} as const satisfies Record<keyof ChannelArguments, { add: string; notify: string; remove: string; removeAll?: string }>;
