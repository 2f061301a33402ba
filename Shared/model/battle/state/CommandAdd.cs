/*
 * Reports battle events to whatever view is attached, through virtual methods with empty bodies
 * that a subclass overrides. Calls go one way: the methods return nothing, so the rules cannot
 * learn from a call whether it was shown. Two properties run the other way, answering false unless
 * a view overrides them. No state is kept here and no operation calls another, so pairing starts
 * with ends, or remembering earlier values, is up to the view. Changing a signature breaks
 * overrides at compile time, while a new operation stays silent in a view until it is overridden.
 */
using com.stonecrow.vyr.entities.battle.descriptions;
using com.stonecrow.vyr.entities.gai;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// All that leaves a battle: the rules call one operation for everything a player could see or
/// hear. Here every operation does nothing, so a battle runs without a view; a view overrides
/// what it shows. The objects handed over go on changing: copy what is needed during the call.
/// </summary>
public class CommandAdd
{
    // Units

    /// <remarks>bu is the building that trained the unit, if any.</remarks>
    public virtual void addCommandUnitCreate(Unit unit, Building bu) { }

    public virtual void addCommandUnitIdle(Unit unit) { }
    /// <summary>
    /// The sbyte leaves room for more than two codes, unlike the bool used for mines, so an
    /// override should not treat it as a plain yes or no.
    /// </summary>
    public virtual void addCommandUnitVisible(Unit unit, sbyte visible) { }
    public virtual void addCommandUnitInForestChanged(Unit unit, bool inForest) { }
    public virtual void addCommandUnitTask(Unit unit, sbyte task) { }

    /// <remarks>dx and dy carry the position on the map, length the ticks until the next one.</remarks>
    public virtual void addCommandUnitMove(Unit unit, int dx, int dy, int length) { }

    /// <summary>
    /// Nothing here forwards to addCommandUnitMove, so a view that tracks positions has to override
    /// both, or it misses the places reported by this call.
    /// </summary>
    public virtual void addCommandUnitJump(Unit unit, int dx, int dy, int step, int length) { }
    /// <summary>
    /// Carries neither a position nor a duration; those come with addCommandUnitJump, so the path
    /// cannot be drawn from this call alone.
    /// </summary>
    public virtual void addCommandUnitJumpStart(Unit unit) { }
    public virtual void addCommandUnitRotate(Unit unit, short angle) { }

    /// <remarks>tick is how long the change takes.</remarks>
    public virtual void addCommandUnitSiegeOn(Unit unit, int tick) { }

    /// <summary>
    /// Has a tick of its own, so take the time from this call and do not reuse the one kept from
    /// addCommandUnitSiegeOn.
    /// </summary>
    public virtual void addCommandUnitSiegeOff(Unit unit, int tick) { }
    /// <summary>
    /// Having a shield on and being under one are reported by separate pairs. Keep a flag for each,
    /// since the end of one says nothing about the other.
    /// </summary>
    public virtual void addCommandUnitShieldOn(Unit unit) { }
    public virtual void addCommandUnitShieldOff(Unit unit) { }
    public virtual void addCommandUnitUnderShieldOn(Unit unit) { }
    public virtual void addCommandUnitUnderShieldOff(Unit unit) { }
    /// <summary>
    /// Split in the same way as the shield operations: the unit's own buff and the one it stands
    /// under need separate flags.
    /// </summary>
    public virtual void addCommandUnitBuffOn(Unit unit) { }
    public virtual void addCommandUnitBuffOff(Unit unit) { }
    public virtual void addCommandUnitUnderBuffOn(Unit unit) { }
    public virtual void addCommandUnitUnderBuffOff(Unit unit) { }
    /// <summary>
    /// Gives the visibility at the moment of switching on; later changes arrive through
    /// addCommandUnitFoggerVisible, so a view has to start from this value and then update it.
    /// </summary>
    public virtual void addCommandUnitFoggerOn(Unit unit, bool visible) { }
    public virtual void addCommandUnitFoggerOff(Unit unit) { }
    public virtual void addCommandUnitFoggerVisible(Unit unit, bool visible) { }
    public virtual void addCommandUnitShoot(Unit unit, Weapon weapon) { }
    public virtual void addCommandUnitFlare(Unit unit, Weapon weapon) { }
    /// <summary>
    /// Tells who hit and with what, but not how much; the life comes through
    /// addCommandUnitHealthChanged. The shooter precedes the bullet here and follows it in
    /// addCommandUnitDie, which the compiler cannot catch when both arguments are null.
    /// </summary>
    public virtual void addCommandUnitDamage(Unit unit, short shellType, IShooter shooter, Bullet bullet) { }
    public virtual void addCommandUnitHealthChanged(Unit unit, int health) { }
    public virtual void addCommandUnitEnergyChanged(Unit unit, int energy) { }
    public virtual void addCommandUnitOutOfFuel(Unit unit) { }
    public virtual void addCommandUnitWeaponRotate(Unit unit, Weapon weapon, short angle) { }
    /// <summary>
    /// The target is typed as the base class, so it need not be a unit or a building: an
    /// EmptyTarget is a Dynamic too, and gives a cell in X and Y with an offset in Dx and Dy. Test
    /// the type before casting.
    /// </summary>
    public virtual void addCommandUnitWeaponTargeting(Unit unit, Weapon weapon, Dynamic target) { }
    public virtual void addCommandUnitOccupationChanged(Unit unit, sbyte occupation) { }
    /// <summary>
    /// Take the new owner from the side argument rather than from the unit, whose own side at this
    /// moment depends on when the caller changes it.
    /// </summary>
    public virtual void addCommandUnitTransferToSide(Unit unit, BattleSide side) { }
    public virtual void addCommandUnitMineLay(Unit unit) { }
    public virtual void addCommandUnitSweep(Unit unit) { }
    /// <summary>
    /// type and color are neighbouring ints, so swapping them still compiles. The matching remove
    /// call names just the unit and cannot single out one mark among several.
    /// </summary>
    public virtual void addCommandUnitMarkSet(Unit unit, int type, int color) { }
    public virtual void addCommandUnitMarkRemove(Unit unit) { }
    public virtual void addCommandUnitAction(Unit unit, int action) { }

    /// <remarks>Without a bullet and a shooter when no shot is behind the death.</remarks>
    public virtual void addCommandUnitDie(Unit unit, short deathType, Bullet bullet, IShooter shooter) { }

    /// <summary>
    /// Brings no cause with it, so whatever a view wants to show about the death has to be taken
    /// from addCommandUnitDie.
    /// </summary>
    public virtual void addCommandUnitErase(Unit unit) { }

    // Projectiles and mines
    public virtual void addCommandBulletCreate(Bullet bullet, Weapon weapon) { }
    public virtual void addCommandBulletTargeting(Bullet bullet) { }

    /// <remarks>targetType is the kind of object hit, or a fixed code of a nuclear missile.</remarks>
    public virtual void addCommandBulletExplode(Bullet bullet, sbyte targetType) { }

    /// <remarks>laid is false for a mine that is only planned.</remarks>
    public virtual void addCommandMineCreate(Mine mine, bool laid) { }

    /// <summary>
    /// Passes the mine alone; whether it was first reported as merely planned is told by laid in
    /// addCommandMineCreate, and a view that needs this must remember it.
    /// </summary>
    public virtual void addCommandMineLaying(Mine mine) { }
    public virtual void addCommandMineVisible(Mine mine, bool visible) { }
    public virtual void addCommandMineExplode(Mine mine) { }
    /// <summary>
    /// isSweep separates clearing by a sweep from other removals; an explosion has its own
    /// operation, so this call alone does not justify a blast effect.
    /// </summary>
    public virtual void addCommandMineRemove(Mine mine, bool isSweep) { }

    // Buildings and walls
    public virtual void addCommandBuildingHideFromList(BattleSide side, List<BuildingType> buTypes) { }
    public virtual void addCommandBuildingShowFromList(BattleSide side, List<BuildingType> buTypes) { }
    public virtual void addCommandBuildingSetRestrict(short x, short y, short w, short h) { }
    public virtual void addCommandBuildingNeutralCreate(BuildingType buType, int x, int y, short angle) { }
    /// <summary>
    /// There is no building to look up, so request_id is the sole link to the refused order. Match
    /// it against the orders sent, as with requestId in addCommandBuildingCreate.
    /// </summary>
    public virtual void addCommandBuildingReject(int request_id) { }

    /// <remarks>requestId is that of the order which placed it, 0 for none; a duration of 0 ticks is at once.</remarks>
    public virtual void addCommandBuildingCreate(
        IBuilding building, int requestId, sbyte instantly, bool isEnergyOff, bool isDisconnected, int startTick, int duration, sbyte visible, int level)
    {
    }

    public virtual void addCommandBuildingVisible(IBuilding building, sbyte visible) { }
    /// <summary>
    /// Progress can be worked out from the two values: with startTick 1200 and duration 300, tick
    /// 1350 gives (1350 - 1200) / 300, or one half. Handle a duration of 0 before dividing.
    /// </summary>
    public virtual void addCommandBuildingUpgrade(Building building, int startTick, int duration) { }
    /// <summary>
    /// Accepts any IBuilding, whereas the upgrade above needs a Building. An override that wants
    /// members of Building has to test the type first.
    /// </summary>
    public virtual void addCommandBuildingRepair(IBuilding building, int startTick, int duration) { }
    public virtual void addCommandBuildingRepairCompleted(IBuilding building) { }
    public virtual void addCommandBuildingProgress(IBuilding building, float progress) { }
    /// <summary>
    /// A bar computed from startTick and duration alone would run on through a pause. Started at
    /// 1000 for 200 ticks, paused at 1050 and resumed at 1100, it would show one half although a
    /// quarter was done.
    /// </summary>
    public virtual void addCommandBuildingProgressPause(IBuilding building) { }
    public virtual void addCommandBuildingProgressResume(IBuilding building, sbyte instantly) { }
    public virtual void addCommandBuildingProcessCompleted(IBuilding building) { }
    public virtual void addCommandBuildingDamage(IBuilding building, int damage) { }
    public virtual void addCommandBuildingHealthChanged(IBuilding building, int health) { }
    /// <summary>
    /// One call can stand for several units: a view that keeps its own queue length has to add
    /// count, so 5 for a count of 5, not one per call.
    /// </summary>
    public virtual void addCommandBuildingPutInTrainQueue(Building building, UnitType un_type, int count) { }
    public virtual void addCommandBuildingRemoveInTryTrainQueue(Building building, UnitType un_type, int count) { }
    /// <summary>
    /// Has no count, unlike the two operations above, so a handler shared with them needs its own
    /// amount for this case.
    /// </summary>
    public virtual void addCommandBuildingRemoveFromTrainQueue(Building building, UnitType un_type) { }
    public virtual void addCommandBuildingCancelTrain(Building building, UnitType un_type) { }
    public virtual void addCommandBuildingStartTrain(Building building, UnitType un_type) { }
    public virtual void addCommandBuildingUnitTrained(Building building, UnitType unit_type) { }
    /// <summary>
    /// The unit type is not passed, so a view that labels the bar must remember it from
    /// addCommandBuildingStartTrain.
    /// </summary>
    public virtual void addCommandBuildingTrainProgress(Building building, float progress) { }
    public virtual void addCommandBuildingTrainDisable(Building building, bool disable) { }
    /// <summary>
    /// Reports both directions: ready can also be false, so an override must be able to withdraw
    /// the signal as well as show it.
    /// </summary>
    public virtual void addCommandBuildingNuclearMissileReady(Building building, bool ready) { }
    public virtual void addCommandBuildingNuclearLaunch(Building building) { }
    /// <summary>
    /// Names no building, just a reason code, so the message cannot be placed on the map from this
    /// call.
    /// </summary>
    public virtual void addCommandBuildingNuclearLaunchRejected(int reason) { }

    /// <remarks>x and y are the target in hundredths of a cell, tick is that of the impact.</remarks>
    public virtual void addCommandBuildingNuclearLaunchDetected(Building building, int x, int y, int tick) { }

    /// <summary>
    /// Power and connection are two independent states. Their starting values come as isEnergyOff
    /// and isDisconnected in addCommandBuildingCreate, and later changes through these four
    /// operations, so a view that skips the starting values begins wrong.
    /// </summary>
    public virtual void addCommandBuildingEnergyOff(Building building) { }
    public virtual void addCommandBuildingEnergyOn(Building building) { }
    public virtual void addCommandBuildingConnected(Building building) { }
    public virtual void addCommandBuildingDisconnected(Building building) { }
    public virtual void addCommandBuildingWeaponRotate(Building building, Weapon weapon, short angle) { }
    public virtual void addCommandBuildingWeaponTargeting(Building building, Weapon weapon, Dynamic target) { }
    public virtual void addCommandBuildingShoot(Building building, Weapon weapon) { }
    public virtual void addCommandBuildingFlare(Building building, Weapon weapon) { }
    public virtual void addCommandBuildingRallyPoint(Building building, short x, short y) { }
    public virtual void addCommandBuildingOccupationChanged(IBuilding building, sbyte occupation) { }
    public virtual void addCommandBuildingTransferToSide(IBuilding building, BattleSide side) { }
    public virtual void addCommandBuildingMarkSet(IBuilding building, int type, int color) { }
    public virtual void addCommandBuildingMarkRemove(IBuilding building) { }

    /// <remarks>shooter may be absent.</remarks>
    public virtual void addCommandBuildingDestroy(IBuilding building, sbyte destroyType, IShooter shooter) { }

    public virtual void addCommandBuildingErase(IBuilding building) { }
    public virtual void addCommandNuclearCounter(Building building, bool add) { }

    // Sides
    public virtual void addCommandSideDeployModeChanged(BattleSide side, bool enabled, int tick) { }
    /// <summary>
    /// The side is an argument, so a display for one player has to compare it with its own side
    /// first, or it would show another side's gold.
    /// </summary>
    public virtual void addCommandSideGold(BattleSide side, int gold) { }
    public virtual void addCommandSideIncome(BattleSide side, int income) { }
    /// <summary>
    /// Separate from addCommandSideIncome; storing both in one field would let each call overwrite
    /// the other figure.
    /// </summary>
    public virtual void addCommandSideIncomeUpkeeped(BattleSide side, int income) { }
    public virtual void addCommandSideEnergySupply(BattleSide side, int energy) { }
    /// <summary>
    /// Supply and demand arrive apart, so keep the last of each. Supply 100 with demand 90 leaves
    /// 10; if supply 80 follows, the balance is -10 although demand was not reported again.
    /// </summary>
    public virtual void addCommandSideEnergyDemand(BattleSide side, int energy) { }
    public virtual void addCommandSideBoostActivation(BattleSide side, BoostType boostType, int amount) { }
    /// <summary>
    /// Uses two moments instead of a start and a duration as for buildings: 300 and 900 mean a
    /// length of 600 ticks, not 900.
    /// </summary>
    public virtual void addCommandSideBoostApply(BattleSide side, BoostType boostType, int startTick, int finishTick, bool counted) { }
    public virtual void addCommandSideBoostReject(BattleSide side, BoostType boostType) { }
    public virtual void addCommandSideBoostAdd(BattleSide side, BoostType boostType, int count) { }
    public virtual void addCommandSideBoostBlink(BattleSide side) { }
    public virtual void addCommandSideButtonBuildBlink(BattleSide side, bool enabled) { }
    public virtual void addCommandSideBoostBonus(BattleSide side, int percent) { }
    public virtual void addCommandSideUnits(BattleSide side, int cp, int units_total) { }
    public virtual void addCommandSideBarracks(BattleSide side, int barracks, int factories, int constryards) { }
    /// <summary>
    /// isShortestRotation settles which way to turn: in degrees, going from 350 to 10 is 20 the
    /// short way and 340 the other.
    /// </summary>
    public virtual void addCommandSideCameraSet(BattleSide side, int x, int y, int rotationY, float distance, int duration, bool isShortestRotation) { }
    /// <summary>
    /// Passes no camera values, so the view has to store its own current ones here for
    /// addCommandSideCameraRestore, and needs an answer for a restore without a save.
    /// </summary>
    public virtual void addCommandSideCameraSave(BattleSide side) { }
    public virtual void addCommandSideCameraRestore(BattleSide side, int duration) { }
    public virtual void addCommandSideCameraTranslateDisable(BattleSide side) { }
    /// <summary>
    /// Takes no side, unlike its neighbours, and targetType is an int here but an sbyte in
    /// addCommandBulletExplode.
    /// </summary>
    public virtual void addCommandSideExplosion(Bullet bullet, int targetType) { }
    public virtual void addCommandSideLoss(BattleSide side, PvPBattleResults points) { }

    // Progress bars and redeploy counters
    public virtual void addCommandProgressBarCreate(BattleSide side, int amount, int header, int hint, bool showValue, bool valueHint) { }
    /// <summary>
    /// Sends the position alone; the full length is the amount from addCommandProgressBarCreate.
    /// Position 30 of 120 fills a quarter, and an amount of 0 must not be divided by.
    /// </summary>
    public virtual void addCommandProgressBarUpdate(BattleSide side, int position) { }
    public virtual void addCommandProgressBarRemove(BattleSide side) { }
    public virtual void addCommandProgressBarFlagsCreate(int amount, BattleSide side1, BattleSide side2) { }
    /// <summary>
    /// Names no sides: the endings 1 and 2 refer back to side1 and side2 of the create call, whose
    /// order the view has to remember.
    /// </summary>
    public virtual void addCommandProgressBarFlagsUpdate(int position1, int position2, int velocity1, int velocity2) { }
    public virtual void addCommandProgressBarFlagsRemove() { }
    public virtual void addCommandBuildingRedeployAmountSet(int amount) { }
    public virtual void addCommandBuildingRedeployPrototypeCountSet(BuildingType buType, int count) { }

    // Fog, flags, bonus chests and check points
    public virtual void addCommandAllianceFogChanged(BattleAlliance alliance) { }
    public virtual void addCommandFlagCreate(Flag flag) { }
    public virtual void addCommandFlagCaptureProgress(Flag flag, BattleSide side, float progress) { }
    /// <summary>
    /// Capture is reported on its own, so a view should wait for this call instead of concluding it
    /// from the progress value.
    /// </summary>
    public virtual void addCommandFlagCaptured(Flag flag, BattleSide side) { }
    public virtual void addCommandFlagCaptureAreaVisible(Flag flag, bool visible) { }
    public virtual void addCommandFlagVisible(Flag flag, bool visible) { }
    public virtual void addCommandBonusChestCreate(BonusChest bonus) { }
    public virtual void addCommandBonusChestCaptureAreaVisible(BonusChest bonus, bool visible) { }
    public virtual void addCommandBonusChestActive(BonusChest bonus, bool active) { }
    public virtual void addCommandBonusChestCaptureProgress(BonusChest bonus, BattleSide side, float progress) { }
    public virtual void addCommandBonusChestTake(BonusChest bonus, bool isAuto) { }
    public virtual void addCommandBonusChestRemove(BonusChest bonus) { }
    public virtual void addCommandBonusChestNotice(BonusChest bonus, int sideId) { }
    public virtual void addCommandCheckPointCreate(CheckPoint checkPoint) { }
    public virtual void addCommandCheckPointCaptureAreaVisible(CheckPoint checkPoint, bool visible) { }
    public virtual void addCommandCheckPointCaptureProgress(CheckPoint checkPoint, BattleSide side, float progress) { }
    public virtual void addCommandCheckPointTake(CheckPoint checkPoint, BattleSide side) { }

    // Mission presentation
    public virtual void addCommandTimerCreate(BattleTimer timer, int tick, int stringId, sbyte color) { }
    public virtual void addCommandTimerRemove(BattleTimer timer) { }
    /// <summary>
    /// id is the key that addCommandGroundMarkRemove uses later, so the view must store the mark
    /// under it. All eight arguments are ints, and a wrong order compiles.
    /// </summary>
    public virtual void addCommandGroundMarkSet(int id, int type, int x, int y, int w, int h, int angle, int color) { }
    public virtual void addCommandGroundMarkRemove(int id) { }
    public virtual void addCommandMessage(int stringId) { }
    public virtual void addCommandDialog(int type, int face, int stringId, int headerId, int color, int icon, int flags) { }
    /// <summary>
    /// Supplies the text for an id, so it has to arrive before a message or dialog that shows that
    /// id.
    /// </summary>
    public virtual void addCommandAddTestString(int stringId, string text) { }
    public virtual void addCommandObjective(int id, int type, int stringId, int state, bool sound) { }
    public virtual void addCommandUISwitcher(BattleUISwitcher uiSwitcher) { }
    public virtual void addCommandBattlePause() { }
    public virtual void addCommandBattleResume() { }

    // Battle flow

    /// <remarks>Activities are in tenths.</remarks>
    public virtual void addCommandBattleEndsSoon(int minutesLeft, int activityOwn, int activityEnemy) { }

    /// <summary>
    /// A checksum is comparable just with one taken at the same tick, so keep the tick with it.
    /// </summary>
    public virtual void addCommandCRC(int crc, int tick) { }
    public virtual void addCommandCRCInfo(CRCInfo info) { }
    public virtual void addCommandVerify(BattleVerify verify) { }
    public virtual void addCommandWinPvP(int minutes) { }
    public virtual void addCommandPvPBattleFinish(PvPBattleResults points) { }
    /// <summary>
    /// Neither finish operation calls addCommandBattleFinished, so overriding one of the three does
    /// not cover the others.
    /// </summary>
    public virtual void addCommandPvEBattleFinish(PvEBattleResults points) { }

    /// <remarks>winner is absent when nobody won.</remarks>
    public virtual void addCommandBattleFinished(BattleAlliance winner) { }

    public virtual void addCommandExecutionLags(int side, int first_tick, int[] lags) { }

    /// <remarks>resource is the gold the own side receives, -1 when it gets no share.</remarks>
    public virtual void addCommandAllySurrender(int side, int resource) { }

    public virtual void addCommandBuildingHQDestroy(int side, int resource) { }

    // Interface, chat and tutorial
    public virtual void addCommandUnitForcedMoveDisable() { }
    public virtual void addCommandSelectionClear() { }
    public virtual void addCommandGUILayoutReset() { }
    public virtual void addCommandSendAnalyticStep(int stepId) { }
    public virtual void addCommandChatMessageSend(
        int sideId, int stringId, int substringId, int markerId, short cellX, short cellY, string text, sbyte chatStyle, string senderName, int receiverSideId)
    {
    }
    public virtual void addCommandChatMessageCloseSend() { }
    public virtual void addCommandChatVoiceSend(BattleSide side, bool memberIdChanged) { }
    public virtual void addCommandChatVoiceReportResult(BattleSide side, string strInfo) { }
    public virtual void addCommandTutorialBegin(int tutorialId, int duration, int gotomark, int gotoTimeoutMark) { }
    /// <summary>
    /// Carries no id, unlike addCommandTutorialFinished; a view that needs one must keep it from
    /// addCommandTutorialBegin.
    /// </summary>
    public virtual void addCommandTutorialEnd() { }
    public virtual void addCommandTutorialItem(int layout) { }
    public virtual void addCommandTutorialFinished(int tutorialId) { }
    /// <summary>
    /// The widget is found by its name as text, so renaming one in a view gives no compile error
    /// here.
    /// </summary>
    public virtual void addCommandMarkWidget(string widgetName, sbyte type) { }
    public virtual void addCommandDarkenWidget(string widgetName) { }
    public virtual void addCommandDarkenUnit(Unit unit) { }
    public virtual void addCommandDarkenBuilding(Building building) { }
    public virtual void addCommandDarkenMapArea(short x, short y, short w, short h) { }
    public virtual void addCommandTutorialHint(int stringId) { }
    /// <summary>
    /// The check operations return nothing: this call can pass a condition to the view, but the
    /// answer must come back by another route.
    /// </summary>
    public virtual void addCommandTutorialCheckCameraOutsideRect(short x, short y, short w, short h) { }
    public virtual void addCommandTutorialCheckUnitsSelection(List<Unit> units) { }
    public virtual void addCommandTutorialCheckBuildingSelection(List<Building> buildings) { }
    public virtual void addCommandTutorialCheckBuildingSetToPosition(short x, short y, short w, short h) { }
    public virtual void addCommandTutorialCheckSelectedMine(int typeId) { }
    public virtual void addCommandTutorialCheckMinedArea(short x, short y, short w, short h, sbyte filling) { }
    public virtual void addCommandTutorialCheckObjectivesWindow(bool active) { }
    /// <summary>
    /// Like the checks, the finish conditions return nothing, so calling one does not tell whether
    /// it has been met.
    /// </summary>
    public virtual void addCommandTutorialFinishConditionTrue() { }
    public virtual void addCommandTutorialFinishConditionSendAIComm(int type) { }
    public virtual void addCommandTutorialFinishConditionUnitsMoved(List<Unit> units, short x, short y, short w, short h) { }
    public virtual void addCommandTutorialFinishConditionUnitBombersTargeting(List<Unit> units) { }
    public virtual void addCommandTutorialFinishConditionUnitsSelected(List<Unit> units) { }
    public virtual void addCommandTutorialFinishConditionUnitGroupSet(int groupIndex, List<Unit> units) { }
    public virtual void addCommandTutorialFinishConditionUnitsSpec(int state) { }
    public virtual void addCommandTutorialFinishConditionBuildingRepair(Building building) { }
    /// <summary>
    /// An sbyte ends at 127: an unchecked cast of 200 gives -56. Life as passed by
    /// addCommandBuildingHealthChanged is an int and may not fit here.
    /// </summary>
    public virtual void addCommandTutorialFinishConditionBuildingHealth(Building building, sbyte health) { }
    public virtual void addCommandTutorialFinishConditionBuildingLevel(Building building, sbyte level) { }
    /// <summary>
    /// Passes a type id instead of a BuildingType, so compare ids, not objects.
    /// </summary>
    public virtual void addCommandTutorialFinishConditionBuildingBuild(int typeId) { }
    public virtual void addCommandTutorialFinishConditionUnitOrdered(List<Building> buildings, int typeId) { }
    public virtual void addCommandTutorialFinishConditionBoostApply(int typeId) { }
    public virtual void addCommandTutorialFinishConditionMining() { }
    public virtual void addCommandTutorialFinishConditionDemining() { }
    public virtual void addCommandTutorialFinishConditionObjectivesWindow(bool active) { }
    public virtual void addCommandTutorialFinishConditionClickIndicator(int type) { }
    public virtual void addCommandTutorialFinishConditionSuperWeaponUnavailable() { }
    public virtual void addCommandTutorialFinishConditionBuyUnitCount(int unitTypeId, int count) { }
    public virtual void addCommandLongTapEnable() { }
    public virtual void addCommandTutorialFinishConditionUnitGroupSetRemove(int groupIndex) { }

    public virtual void addCommandIdle(int sideId, int type) { }

    /// <summary>The player only watches: visibility is reported again on every pass.</summary>
    public virtual bool OB => false;

    /// <summary>The view shows the whole battle: what one alliance sees is reported for all.</summary>
    public virtual bool GlobalVisible => false;

    /// <summary>
    /// Changes neither OB nor GlobalVisible, which go on returning what the view answers.
    /// </summary>
    public virtual void addCommandAllianceToOB(BattleAlliance al) { }
    public virtual void addCommandTransportUpdate(Unit unit) { }
    public virtual void addCommandBoostStep(sbyte step) { }
    /// <summary>
    /// Takes unit types, so the hidden units of a side need a set apart from its hidden buildings.
    /// </summary>
    public virtual void addCommandUnitHideFromList(BattleSide side, List<UnitType> unTypes) { }
    public virtual void addCommandUnitShowFromList(BattleSide side, List<UnitType> unTypes) { }
}
