import * as v from 'valibot';
import { integer } from '#core/json/schemas.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import {
  imagesDirectory,
  indexDirectory,
  resourceDirectory,
  resourceName,
  schemaMarker,
  sourceDirectory,
} from './image-cache-layout.ts';
import { RecordBox } from './record-box.ts';

const schemaVersion = '2';

const text = v.string();

const sourceSchema = v.object({
  urlHash: text,
  url: text,
  etag: v.nullable(text),
  lastModified: v.nullable(text),
  contentType: v.nullable(text),
  byteSize: integer,
  width: v.nullable(integer),
  height: v.nullable(integer),
  /** When it was stored, or last confirmed by the server. */
  createdAt: integer,
  lastAccessAt: integer,
  blobFileName: text,
});

const resourceSchema = v.object({
  urlHash: text,
  bucket: integer,
  byteSize: integer,
  width: integer,
  height: integer,
  createdAt: integer,
  lastAccessAt: integer,
  /** Of the original that it was made from. */
  blobFileName: text,
});

export type ImageSourceDto = v.InferOutput<typeof sourceSchema>;
export type ImageResourceDto = v.InferOutput<typeof resourceSchema>;
export type ImageCacheEntry = ImageSourceDto | ImageResourceDto;

export type ShelfName = 'Source' | 'Resource';

/** What the disk holds: an original for an address, a derivative for an address and a bucket. */
export interface ImageCacheIndex {
  Source: RecordBox<ImageSourceDto>;
  Resource: RecordBox<ImageResourceDto>;
}

export const shelfOf = (entry: ImageCacheEntry): ShelfName =>
  'bucket' in entry ? 'Resource' : 'Source';

export const boxOf = (index: ImageCacheIndex, shelf: ShelfName): RecordBox<ImageCacheEntry> =>
  index[shelf];

/** Entries with the same path share their file. */
export const pathOf = (entry: { blobFileName: string; bucket?: number }) =>
  entry.bucket === undefined
    ? `${sourceDirectory}/${entry.blobFileName}`
    : `${resourceDirectory}/${resourceName(entry.blobFileName, entry.bucket)}`;

/** A cache of another version, or one that can't be read, is thrown away and begun anew. */
export async function openImageCacheIndex(): Promise<ImageCacheIndex> {
  const [version, index] = await Promise.all([
    deviceFiles.open(schemaMarker).then((marker) => marker?.text()),
    openBoxes().catch(() => undefined),
  ]);
  if (index && version?.trim() === schemaVersion) return index;
  await deviceFiles.remove(imagesDirectory);
  await deviceFiles.write(schemaMarker, schemaVersion);
  return openBoxes();
}

async function openBoxes(): Promise<ImageCacheIndex> {
  const [Source, Resource] = await Promise.all([
    RecordBox.open<ImageSourceDto>(`${indexDirectory}/image_cache_sources`, {
      typeId: 0,
      schema: sourceSchema,
      keyOf: ({ urlHash }) => urlHash,
    }),
    RecordBox.open<ImageResourceDto>(`${indexDirectory}/image_cache_resources`, {
      typeId: 1,
      schema: resourceSchema,
      keyOf: ({ urlHash, bucket }) => resourceName(urlHash, bucket),
    }),
  ]);
  return { Source, Resource };
}
