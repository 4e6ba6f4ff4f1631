/** A picture that only this device has, as text or as a file, is no address for the back-end. */
const validateProfileImageUrl = (url: string | null | undefined) =>
  url != null && /^https?:/i.test(url) ? url : null;

interface PhotoChoice {
  /** The form's photo. */
  chosen: string | null | undefined;
  /** What this device shows in place of the stored photo. */
  temporary: string | undefined;
  stored: string | null;
}

/**
 * What saving does about the photo. One that this device alone shows, left as it is, leaves the stored one too:
 * that may have come from another device since.
 */
export function photoToSave({ chosen, temporary, stored }: PhotoChoice) {
  const isTemporaryKept = temporary !== undefined && temporary === chosen;
  return {
    profileImageUrl: (isTemporaryKept ? stored : null) ?? validateProfileImageUrl(chosen),
    isTemporaryOver: temporary !== undefined && !isTemporaryKept,
  };
}
