/*
 * Describes a player's character and turns the server's answer into it. The schema first checks
 * the snake_case fields, then its transform renames them, decodes the tutorial status and joins
 * three vehicle fields into one object. The name, sex and account key are required, while the
 * numbers may be missing.
 */
import * as v from 'valibot';
import { integer, maybe } from '#core/json/schemas.ts';

/**
 * Serves both the type and the check of the answer, so a gender added here is accepted from the
 * server at once.
 */
export const genders = ['male', 'female'] as const;
export type Gender = (typeof genders)[number];

/** Each at the place of its code. */
export const ftueStatuses = ['notStarted', 'inProgress', 'completed', 'skipped'] as const;

/** How far the player is with the tutorial. */
export type FtueStatus = (typeof ftueStatuses)[number];

export interface FtueStartVehicle {
  readonly model: number;
  readonly color1: number;
  readonly color2: number;
}

/** An account has at most one on each server. */
export interface CharacterEntity {
  /** First and last name, joined by an underscore. */
  readonly username: string;
  readonly gender: Gender;
  readonly accountKey: string;
  readonly charId?: number;
  readonly carsCount?: number;
  readonly houseId?: number;
  readonly businessId?: number;
  readonly level?: number;
  readonly cash?: number;
  readonly ftueStep?: number;
  readonly tutorialStatus: FtueStatus;
  readonly startSkinObjectId?: number;
  readonly tutorialStartVehicle?: FtueStartVehicle;
  readonly microSessionCount?: number;
}

/**
 * Shared by the optional numeric fields below; an absent one reaches the transform as undefined.
 */
const number = maybe(integer);

export const characterApiModel = v.pipe(
  v.object({
    username: v.string(),
    sex: v.picklist(genders),
    account_key: v.string(),
    char_id: number,
    cars_count: number,
    house_id: number,
    business_id: number,
    level: number,
    cash: number,
    ftue_step: number,
    ftue_status: number,
    ftue_start_skin: number,
    ftue_vehicle_model: number,
    ftue_vehicle_color_1: number,
    ftue_vehicle_color_2: number,
    micro_session: number,
  }),
  v.transform((dto): CharacterEntity => {
    const {
      ftue_vehicle_model: model,
      ftue_vehicle_color_1: color1,
      ftue_vehicle_color_2: color2,
    } = dto;
    // The vehicle counts only when all three parts are there. The comparison is with undefined, so
    // color 0 is a proper value and not a missing one.
    const hasVehicle = model !== undefined && color1 !== undefined && color2 !== undefined;
    // A missing status is read as code 0, and a code outside the list falls back to 'notStarted':
    // 2 gives 'completed', 7 gives 'notStarted'.
    return {
      username: dto.username,
      gender: dto.sex,
      accountKey: dto.account_key,
      charId: dto.char_id,
      carsCount: dto.cars_count,
      houseId: dto.house_id,
      businessId: dto.business_id,
      level: dto.level,
      cash: dto.cash,
      ftueStep: dto.ftue_step,
      tutorialStatus: ftueStatuses[dto.ftue_status ?? 0] ?? 'notStarted',
      startSkinObjectId: dto.ftue_start_skin,
      tutorialStartVehicle: hasVehicle ? { model, color1, color2 } : undefined,
      microSessionCount: dto.micro_session,
    };
  }),
);
