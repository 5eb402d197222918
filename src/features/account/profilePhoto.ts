import { loadString, PARTNER_ID, PROFILE_IMAGE, remove, saveString } from '@/core/storage';
import { keptPhoto } from '@/platform/photos';

/** The member's photo never leaves the phone, where it belongs to one member at a time. */
export const profilePhoto = {
  /** Forgets the photo of anybody else. One without an owner becomes the member's. */
  of: async (memberNumber: number) => {
    const kept = await loadString(PROFILE_IMAGE);
    if (!kept) return undefined;
    const owner = await loadString(PARTNER_ID);
    if (owner && owner !== String(memberNumber)) {
      await profilePhoto.forget();
      return undefined;
    }
    await saveString(PARTNER_ID, String(memberNumber));
    return keptPhoto.find(kept);
  },
  /** Tells where the photo is from now on. */
  keep: async (uri: string, memberNumber: number) => {
    const kept = await keptPhoto.keep(uri);
    await saveString(PROFILE_IMAGE, kept);
    await saveString(PARTNER_ID, String(memberNumber));
    return keptPhoto.find(kept);
  },
  remove: async () => {
    keptPhoto.discard();
    await remove(PROFILE_IMAGE);
  },
  forget: async () => {
    await profilePhoto.remove();
    await remove(PARTNER_ID);
  },
};
