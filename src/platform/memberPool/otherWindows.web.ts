/**
 * Another window has signed the member out, or somebody else in. This one would go on showing the
 * member's data, and ask for more in the other one's name: it starts anew, as whoever is there.
 */
export const followOtherWindows = (hasMember: () => boolean) =>
  window.addEventListener('storage', ({ key }) => {
    if (key?.endsWith('.LastAuthUser') && hasMember()) window.location.reload();
  });
