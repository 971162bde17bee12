/** A file for the underwriting of an insurance policy. */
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
  /** True for a file that was added on the phone and hasn't been saved yet. */
  fromLocal?: boolean;
}

export interface InsuranceReservationFiles {
  /** The files by `insUploadCategory`. */
  fileAddressVOMap?: Record<string, UnderwritingFile[]>;
  policyVO?: { policy?: { id: string } };
}
