/*
 * Answers the phone's Google, Firebase and Facebook sign-in channels. The chosen account's name is
 * written into the token, in the form the authenticate route compares, and the e-mail is later
 * read back out of it.
 */
import type { DeviceFeature } from '../../page/device.ts';
import { argument, failure } from '../../page/methods.ts';
import { showSheet } from '../../page/sheet.ts';

declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** Whom the person picks in an account chooser; without it, the chooser is shown. */
    account: 'newcomer' | 'veteran' | 'cancel';
  }
}

export const device: DeviceFeature = (phone) => {
  // A choice preset in the phone's state skips the sheet. Cancelling becomes undefined, which
  // Google's channel turns into a thrown failure and Facebook's into a status.
  async function choose(provider: string) {
    const choice =
      phone.state.account ??
      (await showSheet(
        `Choose a ${provider} account`,
        ['newcomer', 'veteran', 'cancel'],
        'The newcomer has never played. The veteran has two characters and some money.',
      ));
    return choice === 'cancel' ? undefined : choice;
  }
  // Keeps what follows the last hyphen: GOOGLE-token-of-veteran gives veteran.
  const emailOf = (token = '') => `${token.split('-').at(-1)}@mail.example`;
  // Kept between calls because getUserData receives no token. A cancelled login clears it.
  let facebookToken: string | undefined;

  return {
    channels: {
      google_sign_in: {
        initialize: () => null,
        signOut: () => null,
        async authenticate() {
          const name = await choose('Google');
          if (!name) throw failure('canceled', 'The chooser was closed');
          return { idToken: `GOOGLE-token-of-${name}` };
        },
      },
      'firebase/auth': {
        signOut: () => null,
        signInWithCredential(args) {
          if (!phone.online) throw failure('network-request-failed', 'No connection');
          return { user: { email: emailOf(argument(args, 'idToken', 'string')) } };
        },
      },
      facebook_auth: {
        logOut: () => null,
        async login() {
          const name = await choose('Facebook');
          facebookToken = name && `FACEBOOK-token-of-${name}`;
          return name ? { status: 'success', accessToken: facebookToken } : { status: 'cancelled' };
        },
        getUserData: () => ({ email: emailOf(facebookToken) }),
      },
    },
  };
};
