import { buildConfig } from "@/common/buildConfig";

/** Where the privacy policy can be read: on the app's own site, whichever enterprise the adviser works for. */
export const privacyPolicyPage = `${buildConfig.domain.baseH5}/app/privacyPolicy.html`;
