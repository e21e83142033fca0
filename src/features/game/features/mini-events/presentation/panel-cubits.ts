/*
 * Feeds the three HUD panels from their data services. Each cubit mirrors the service's latest
 * value, and two of them also turn a press into a command with a fixed name.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CommandService } from '#game/core/command/command-service.ts';
import type { FamilyWarEntity, FamilyWarService } from '../data/family-war-service.ts';
import type {
  GuaranaDeliveryEntity,
  GuaranaDeliveryService,
} from '../data/guarana-delivery-service.ts';
import type {
  MaterialsDeliveryEntity,
  MaterialsDeliveryService,
} from '../data/materials-delivery-service.ts';

export class FamilyWarCubit extends BaseBloc<FamilyWarEntity> {
  constructor(
    { latest }: FamilyWarService,
    private readonly commands: CommandService,
  ) {
    // Starting from the current value lets a panel that is mounted late draw real figures in its
    // first render.
    super(latest.value);
    this.mirror(latest, 'family_war');
  }

  callTabletopCommand(): void {
    // The result is dropped on purpose: the panel does not wait for an answer.
    void this.commands.call('tabletop');
  }
}

export class GuaranaDeliveryCubit extends BaseBloc<GuaranaDeliveryEntity> {
  constructor(
    { latest }: GuaranaDeliveryService,
    private readonly commands: CommandService,
  ) {
    super(latest.value);
    this.mirror(latest, 'guarana_delivery');
  }

  sendMoreDetailsCommand(): void {
    void this.commands.call('getinfoguarana');
  }
}

export class MaterialsDeliveryCubit extends BaseBloc<MaterialsDeliveryEntity> {
  constructor({ latest }: MaterialsDeliveryService) {
    super(latest.value);
    this.mirror(latest, 'materials_delivery');
  }
}
