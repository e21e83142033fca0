/**
 * Writes sizes and speeds as short texts. The unit is picked from the unrounded value, so
 * 1,048,575 bytes give 1024.00 KB, not 1.00 MB.
 */
const kibibyte = 1024;
const mebibyte = 1024 * kibibyte;
const gibibyte = 1024 * mebibyte;

export const AppUtils = {
  /** One Latin letter. */
  alphabetRegex: /[a-zA-Z]/,

  formatFileSize(bytes: number): string {
    // Negative sizes end here too, unscaled.
    if (bytes < kibibyte) return `${bytes} B`;
    if (bytes < mebibyte) return `${(bytes / kibibyte).toFixed(2)} KB`;
    if (bytes < gibibyte) return `${(bytes / mebibyte).toFixed(2)} MB`;
    return `${(bytes / gibibyte).toFixed(2)} GB`;
  },

  /** Speeds count in thousands, unlike sizes. */
  formatSpeedBytes(bytesPerSecond: number): string {
    // Covers negative speeds as well: -5 reads as zero.
    if (bytesPerSecond < 1) return '0.00 KB/s';
    if (bytesPerSecond < 1e6) return `${(bytesPerSecond / 1e3).toFixed(2)} KB/s`;
    return `${(bytesPerSecond / 1e6).toFixed(2)} MB/s`;
  },
};
