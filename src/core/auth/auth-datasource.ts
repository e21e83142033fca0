import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';

const refreshResponse = v.pipe(
  v.object({ access_token: v.string(), refresh_token: v.string() }),
  v.transform((dto) => ({ accessToken: dto.access_token, refreshToken: dto.refresh_token })),
);

export type RefreshResponse = v.InferOutput<typeof refreshResponse>;

export class AuthDatasource {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async refresh(refreshToken: string): Promise<RefreshResponse> {
    const { data, request } = await this.dio.request({
      method: 'POST',
      baseUrl: this.baseUrl,
      path: 'api/v1/authenticate/refresh',
      // Tells the client not to refresh the token for the sake of this very request.
      headers: { 'X-Refresh': 'true' },
      data: { refresh_token: refreshToken },
      responseType: 'text',
    });
    try {
      return v.parse(refreshResponse, JSON.parse(String(data)));
    } catch {
      // What a parser throws quotes the body, which may hold tokens.
      throw new DioException('unknown', request, 'The answer to a refresh is malformed');
    }
  }
}
