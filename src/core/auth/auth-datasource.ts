import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';

export type AuthType = 'google' | 'facebook' | 'apple' | 'guest';

const tokens = { access_token: v.string(), refresh_token: v.string() };

const refreshResponse = v.pipe(
  v.object(tokens),
  v.transform((dto) => ({ accessToken: dto.access_token, refreshToken: dto.refresh_token })),
);

const authResponse = v.pipe(
  v.object({ ...tokens, account_uid: v.string(), created: v.nullish(v.boolean(), false) }),
  v.transform((dto) => ({
    accessToken: dto.access_token,
    refreshToken: dto.refresh_token,
    accountUid: dto.account_uid,
    /** This sign-in made the account. */
    created: dto.created,
  })),
);

type RefreshResponse = v.InferOutput<typeof refreshResponse>;
export type AuthResponse = v.InferOutput<typeof authResponse>;

export class AuthDatasource {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  authenticate(type: AuthType, token: string): Promise<AuthResponse> {
    return this.#post('', { token, authType: type.toUpperCase() }, authResponse);
  }

  authenticateByDeviceId(deviceId: string): Promise<AuthResponse> {
    return this.#post('/device', { device_id: deviceId }, authResponse);
  }

  refresh(refreshToken: string): Promise<RefreshResponse> {
    // Tells the client not to refresh the token for the sake of this very request.
    const headers = { 'X-Refresh': 'true' };
    return this.#post('/refresh', { refresh_token: refreshToken }, refreshResponse, headers);
  }

  async #post<T>(below: string, data: object, answer: v.GenericSchema<unknown, T>, headers = {}) {
    const response = await this.dio.request({
      method: 'POST',
      baseUrl: this.baseUrl,
      path: `api/v1/authenticate${below}`,
      headers,
      data,
      responseType: 'text',
    });
    try {
      return v.parse(answer, JSON.parse(String(response.data)));
    } catch {
      // What a parser throws quotes the body, which may hold tokens.
      throw new DioException(
        'unknown',
        response.request,
        'The answer with the tokens is malformed',
      );
    }
  }
}
