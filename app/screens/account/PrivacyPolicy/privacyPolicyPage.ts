import { buildConfig } from "@/common/buildConfig";

/** The address of the privacy policy. All enterprises have the same one, so it is on the app's own site. */
export const privacyPolicyPage = `${buildConfig.domain.baseH5}/app/privacyPolicy.html`;
