/*
 * Draws the upper part of the card, for a company or for an adviser. Both faces accept undefined
 * data and then render the same elements without text, so they can stand before a reply has come.
 */
import { image } from "@/common";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { MyInfo } from "@/net/calls/adviser";
import type { Company } from "@/net/calls/enterprise";
import styles from "./LeadsCard.module.css";

export const CompanyFace = ({ company }: { company?: Company }) => (
  <div className={styles.company}>
    <div>
      <strong data-lines={2}>{company?.name}</strong>
      <span>{company?.phone}</span>
      <span data-lines={2}>{company?.address}</span>
    </div>
    <RemotePicture uri={company?.pictureUrl} resizeMode="contain" className={styles.companyLogo} />
  </div>
);

/**
 * An empty `pictureUrl` counts as missing and gives the default portrait. Likewise an empty
 * `enterpirseAddress` gives way to the address in `companyData`, which `loadAdviser` adds to the
 * user.
 */
export const AdviserFace = ({ user }: { user?: MyInfo }) => (
  <div className={styles.adviser}>
    <RemotePicture uri={user?.pictureUrl || image.leads.defaultHeadImg} className={styles.photo} />
    <div>
      <span className={styles.logo}>
        <RemotePicture uri={user?.enterpirseLogo} resizeMode="contain" />
      </span>
      <strong data-lines={1}>{user?.name}</strong>
      <span data-lines={1}>{user?.positionDesc}</span>
      <span>{user?.mobile}</span>
      <span className={styles.enterprise}>
        <span data-lines={1}>{user?.enterpirseName}</span>
        <span data-lines={1}>{user?.enterpirseAddress || user?.companyData?.address}</span>
      </span>
    </div>
  </div>
);
