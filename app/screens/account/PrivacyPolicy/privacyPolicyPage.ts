import { buildConfig } from "@/common/buildConfig";

/** On the app's own site, because all enterprises have the same privacy policy. */
export const privacyPolicyPage = `${buildConfig.domain.baseH5}/app/privacyPolicy.html`;
