import { createRemoteJWKSet, errors, jwtVerify } from 'jose';

import { refusal } from '../refusals';

/** Gives the e-mail address that an identity token vouches for, or refuses. */
export type IdentityCheck = (provider: 'GOOGLE' | 'APPLE', token: string) => Promise<string>;

interface IdentitySettings {
  googleClientId: string | undefined;
  googleKeysUrl: string;
  /** Accepts `dev:<e-mail>` for any provider. */
  isDevSignInOn: boolean;
}

export function createIdentityCheck(settings: IdentitySettings): IdentityCheck {
  const { googleClientId, isDevSignInOn } = settings;
  const googleKeys = createRemoteJWKSet(new URL(settings.googleKeysUrl));

  return async (provider, token) => {
    const devEmail = /^dev:([^\s@]+@[^\s@]+)$/.exec(token)?.[1];
    if (isDevSignInOn && devEmail !== undefined) return devEmail.toLowerCase();

    // An empty client id would make the check accept tokens made for any other app.
    if (provider !== 'GOOGLE' || !googleClientId) throw refused('This way of signing in is off.');
    try {
      const { payload } = await jwtVerify(token, googleKeys, {
        algorithms: ['RS256'],
        audience: googleClientId,
        issuer: ['https://accounts.google.com', 'accounts.google.com'],
        requiredClaims: ['exp'],
      });
      const email = payload['email'];
      if (typeof email === 'string' && payload['email_verified'] === true) return email.toLowerCase();
    } catch (error) {
      if (!(error instanceof errors.JOSEError)) throw error;
    }
    throw refused('The identity token is not valid.');
  };
}

function refused(message: string) {
  return refusal('INVALID_IDENTITY_TOKEN_ERROR', message);
}
