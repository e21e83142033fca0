/*
 * Downloads the flags document and validates it before handing it on. A body that does not fit the
 * schema rejects the promise, so callers get complete documents only.
 */
import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { type FeatureFlagsDocument, featureFlagsDocument } from './feature-flags-document.ts';

export class FeatureFlagsApiDataSource {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async getFeatureFlags(): Promise<FeatureFlagsDocument> {
    const { data } = await this.dio.request({ baseUrl: this.baseUrl, path: 'api/v1/ff' });
    return v.parse(featureFlagsDocument, data);
  }
}
