/*
 * Receives the building events of the battle logic and passes them on as command objects.
 * CreateCommand supplies a command, Send hands it the arguments, and the view is touched only in
 * the command's Apply, not here. Loose coordinates are joined into Point2i or Recti on the way,
 * and several bare numbers are cast to enums; such a cast does not check the range, so an
 * undefined number passes through. Two methods do more than forward: a creation sends two commands
 * in a fixed order, and a rejection can be dropped.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

public sealed partial class ClientCommandAdd
{
    /// <summary>
    /// The level given here becomes the visible level, while the real one is read from the building
    /// by LCBuildingCreate. The start tick is not passed on.
    /// </summary>
    public override void addCommandBuildingCreate(
        IBuilding building, int requestId, sbyte instantly, bool isEnergyOff, bool isDisconnected, int startTick, int duration, sbyte visible, int level)
    {
        // The order matters: LCBuildingGroundCreate looks the building's view up by its id, and
        // that view is created by LCBuildingCreate. Swapped, the ground would have no view to
        // attach to.
        CreateCommand<LCBuildingCreate>().Send(building, requestId, instantly, level, isEnergyOff, isDisconnected, visible, duration);
        CreateCommand<LCBuildingGroundCreate>().Send(building, (requestId, (BuildingConstructionStyle)instantly));
    }

    public override void addCommandBuildingReject(int requestId)
    {
        // Rejections from before the resumption tick are dropped, so that their vibration and
        // message do not appear. With a resumption tick of 500, one from tick 499 is skipped and
        // one from tick 500 is sent.
        if (Tick >= ClientBattleContext.ResumptionTick)
            CreateCommand<LCBuildingCreateReject>().Send(requestId);
    }

    /// <summary>
    /// There is no IBuilding here, so the command works from type, cell and angle alone and not
    /// through a building id.
    /// </summary>
    public override void addCommandBuildingNeutralCreate(BuildingType buType, int x, int y, short angle) =>
        CreateCommand<LCBuildingNeutralCreate>().Send(buType, new Point2i(x, y), angle);

    /// <summary>
    /// The number goes on uncast, because the command first decides by the replay's fog setting
    /// whether Invisible applies.
    /// </summary>
    public override void addCommandBuildingVisible(IBuilding building, sbyte visible) => CreateCommand<LCBuildingFogVisibleChanged>().Send(building, visible);

    /// <summary>
    /// Only the side's id travels; Apply turns it into the client's side object.
    /// </summary>
    public override void addCommandBuildingTransferToSide(IBuilding building, BattleSide side) =>
        CreateCommand<LCBuildingTransferToSide>().Send(building, side.Id);

    /// <summary>
    /// The creator carries what the mark looks like. Apply either executes it or, while a tutorial
    /// quest is being recorded, stores it in the record.
    /// </summary>
    public override void addCommandBuildingMarkSet(IBuilding building, int type, int color) =>
        CreateCommand<LCBuildingMarkSet>().Send(building, new BuildingMarkCreator((GAIMarkBuildingType)type, (GAIMarkColorType)color));

    public override void addCommandBuildingMarkRemove(IBuilding building) => CreateCommand<LCBuildingMarkRemove>().Send(building);

    /// <summary>
    /// The shooter goes along as a reference to the logic object. Apply takes just its class and id
    /// from it and looks up the client's unit by that id.
    /// </summary>
    public override void addCommandBuildingDestroy(IBuilding building, sbyte destroyType, IShooter shooter) =>
        CreateCommand<LCBuildingDestroy>().Send(building, ((ClientBuildingDestroyType)destroyType, shooter));

    public override void addCommandBuildingErase(IBuilding building) => CreateCommand<LCBuildingErase>().Send(building);

    /// <summary>
    /// Carries the side's number rather than a building, since the command only reports the loss
    /// and the shared gold. The building's own end comes with addCommandBuildingDestroy.
    /// </summary>
    public override void addCommandBuildingHQDestroy(int side, int resource) => CreateCommand<LCBuildingHQDestroy>().Send(side, resource);

    /// <summary>
    /// The duration is forwarded, the start tick is not.
    /// </summary>
    public override void addCommandBuildingUpgrade(Building building, int startTick, int duration) =>
        CreateCommand<LCBuildingStartUpgrade>().Send(building, duration);

    /// <summary>
    /// Neither start tick nor duration reaches the command; it learns only which building is under
    /// repair.
    /// </summary>
    public override void addCommandBuildingRepair(IBuilding building, int startTick, int duration) => CreateCommand<LCBuildingRepairInitiate>().Send(building);

    public override void addCommandBuildingRepairCompleted(IBuilding building) => CreateCommand<LCBuildingRepairCompleted>().Send(building);

    public override void addCommandBuildingProgress(IBuilding building, float progress) => CreateCommand<LCBuildingProgress>().Send(building, progress);

    public override void addCommandBuildingProgressPause(IBuilding building) => CreateCommand<LCBuildingProgressPause>().Send(building);

    /// <summary>
    /// The instantly flag is not forwarded, so both kinds of resumption look the same to the
    /// command.
    /// </summary>
    public override void addCommandBuildingProgressResume(IBuilding building, sbyte instantly) => CreateCommand<LCBuildingProgressResume>().Send(building);

    public override void addCommandBuildingProcessCompleted(IBuilding building) => CreateCommand<LCBuildingProcessCompleted>().Send(building);

    public override void addCommandBuildingDamage(IBuilding building, int damage) => CreateCommand<LCBuildingDamage>().Send(building, damage);

    public override void addCommandBuildingHealthChanged(IBuilding building, int health) => CreateCommand<LCBuildingHealthChanged>().Send(building, health);

    public override void addCommandBuildingEnergyOff(Building building) => CreateCommand<LCBuildingEnergyOff>().Send(building);

    public override void addCommandBuildingEnergyOn(Building building) => CreateCommand<LCBuildingEnergyOn>().Send(building);

    public override void addCommandBuildingConnected(Building building) => CreateCommand<LCBuildingConnected>().Send(building);

    public override void addCommandBuildingDisconnected(Building building) => CreateCommand<LCBuildingDisconnected>().Send(building);

    /// <summary>
    /// The bare new takes its type from the value type of the command, so a change of that type
    /// there also changes what is built here.
    /// </summary>
    public override void addCommandBuildingPutInTrainQueue(Building building, UnitType unitType, int count) =>
        CreateCommand<LCBuildingUnitTrainingQueuePut>().Send(building, new(unitType, count));

    public override void addCommandBuildingRemoveInTryTrainQueue(Building building, UnitType unitType, int count) =>
        CreateCommand<LCBuildRemoveInTryTrainQueue>().Send(building, new(unitType, count));

    public override void addCommandBuildingRemoveFromTrainQueue(Building building, UnitType unitType) =>
        CreateCommand<LCBuildingUnitTrainingQueueRemove>().Send(building, unitType);

    public override void addCommandBuildingCancelTrain(Building building, UnitType unitType) =>
        CreateCommand<LCBuildingUnitTrainingCancel>().Send(building, unitType);

    public override void addCommandBuildingStartTrain(Building building, UnitType unitType) =>
        CreateCommand<LCBuildingUnitTrainingStart>().Send(building, unitType);

    public override void addCommandBuildingUnitTrained(Building building, UnitType unitType) =>
        CreateCommand<LCBuildingUnitTrainingCompleted>().Send(building, unitType);

    public override void addCommandBuildingTrainProgress(Building building, float progress) =>
        CreateCommand<LCBuildingUnitTrainingProgress>().Send(building, progress);

    /// <summary>
    /// One command serves both directions through its flag, unlike energy and connection, which
    /// have a pair of commands each.
    /// </summary>
    public override void addCommandBuildingTrainDisable(Building building, bool disable) =>
        CreateCommand<LCBuildingUnitTrainingDisable>().Send(building, disable);

    public override void addCommandBuildingRallyPoint(Building building, short x, short y) =>
        CreateCommand<LCBuildingRallyPoint>().Send(building, new Point2i(x, y));

    public override void addCommandBuildingWeaponRotate(Building building, Weapon weapon, short angle) =>
        CreateCommand<LCBuildingWeaponRotate>().Send(building, weapon, angle);

    /// <summary>
    /// The cast lets the type inference of Send see a nullable target. It neither tests nor changes
    /// the value.
    /// </summary>
    public override void addCommandBuildingWeaponTargeting(Building building, Weapon weapon, Dynamic target) =>
        CreateCommand<LCBuildingWeaponTargeting>().Send(building, weapon, (Dynamic?)target);

    public override void addCommandBuildingShoot(Building building, Weapon weapon) => CreateCommand<LCBuildingShoot>().Send(building, weapon);

    public override void addCommandBuildingFlare(Building building, Weapon weapon) => CreateCommand<LCBuildingFlare>().Send(building, weapon);

    public override void addCommandNuclearCounter(Building building, bool add) => CreateCommand<LCBuildingSuperWeaponCounter>().Send(building, add);

    public override void addCommandBuildingNuclearMissileReady(Building building, bool ready) =>
        CreateCommand<LCBuildingSuperWeaponReady>().Send(building, ready);

    public override void addCommandBuildingNuclearLaunch(Building building) => CreateCommand<LCBuildingSuperWeaponLaunch>().Send(building);

    /// <summary>
    /// Has no building to refer to; the reason is passed as the bare number.
    /// </summary>
    public override void addCommandBuildingNuclearLaunchRejected(int reason) => CreateCommand<LCBuildingSuperWeaponLaunchRejected>().Send(reason);

    public override void addCommandBuildingNuclearLaunchDetected(Building building, int x, int y, int tick) =>
        CreateCommand<LCBuildingSuperWeaponLaunchDetected>().Send(building, new Point2i(x, y), tick);

    /// <summary>
    /// Hiding and showing share one command, true for hide and false for show. The list is handed
    /// over as it is, with no copy made here.
    /// </summary>
    public override void addCommandBuildingHideFromList(BattleSide side, List<BuildingType> buTypes) =>
        CreateCommand<LCBuildingHideFromList>().Send(side, buTypes, true);

    public override void addCommandBuildingShowFromList(BattleSide side, List<BuildingType> buTypes) =>
        CreateCommand<LCBuildingHideFromList>().Send(side, buTypes, false);

    /// <summary>
    /// The four values are position and size, not two corners.
    /// </summary>
    public override void addCommandBuildingSetRestrict(short x, short y, short w, short h) =>
        CreateCommand<LCBuildingSetRestrict>().Send(new Recti(x, y, w, h));

    public override void addCommandBuildingRedeployAmountSet(int amount) => CreateCommand<LCBuildingRedeployAmountSet>().Send(amount);

    public override void addCommandBuildingRedeployPrototypeCountSet(BuildingType buType, int count) =>
        CreateCommand<LCBuildingRedeployPrototypeCountSet>().Send(buType, count);
}
