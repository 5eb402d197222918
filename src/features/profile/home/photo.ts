import { loadString, remove, saveString } from '@/core/storage';

const PROFILE_IMAGE = 'PROFILE_IMAGE';
const PARTNER_ID = 'PARTNER_ID';

/** The member's photo never leaves the phone, where it belongs to one member at a time. */
export const profilePhoto = {
  /** Forgets the photo of anybody else. One without an owner becomes the member's. */
  of: async (memberNumber: number) => {
    const uri = await loadString(PROFILE_IMAGE);
    if (!uri) return undefined;
    const owner = await loadString(PARTNER_ID);
    if (owner && owner !== String(memberNumber)) {
      await profilePhoto.forget();
      return undefined;
    }
    await saveString(PARTNER_ID, String(memberNumber));
    return uri;
  },
  keep: async (uri: string, memberNumber: number) => {
    await saveString(PROFILE_IMAGE, uri);
    await saveString(PARTNER_ID, String(memberNumber));
  },
  remove: () => remove(PROFILE_IMAGE),
  forget: async () => {
    await remove(PROFILE_IMAGE);
    await remove(PARTNER_ID);
  },
};
