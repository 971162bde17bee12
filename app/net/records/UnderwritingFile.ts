/** A file that an insurance policy is underwritten by. */
export interface UnderwritingFile {
  /** Empty for a file that was added on the phone. */
  id: string;
  fileAddress: string;
  /** A value of `insUploadCategory`. */
  fileAttribute: string;
  fileName: string;
  /** The file's extension. */
  fileType: string;
  /** True once the adviser has deleted the file. */
  flag: boolean;
  /** The policy's id. */
  resourceId: string;
  extra: string;
  /** Added on the phone, and not saved before. */
  fromLocal?: boolean;
}

export interface InsuranceReservationFiles {
  /** By `insUploadCategory`. */
  fileAddressVOMap?: Record<string, UnderwritingFile[]>;
  policyVO?: { policy?: { id: string } };
}
