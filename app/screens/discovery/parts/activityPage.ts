/** The mini-program's page for an activity. */
export const ACTIVITY_PAGE = "pages/website/activity/detail";
