/*
 * Turns the battle logic's calls about units and bullets into client commands. Each method creates
 * a command of one type and passes its arguments to Send, keeping nothing itself. Some pairs of
 * calls share a command type and differ only in a flag, so a change to such a command touches
 * both.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

// Units and their bullets.
public sealed partial class ClientCommandAdd
{
    /// <summary>
    /// The trainer is null for a unit that comes from no building, and is passed on as such.
    /// </summary>
    public override void addCommandUnitCreate(Unit unit, Building? trainer) => CreateCommand<LCUnitCreate>().Send(unit, trainer);

    public override void addCommandUnitIdle(Unit unit) => CreateCommand<LCUnitIdle>().Send(unit);

    /// <summary>
    /// Visibility is an sbyte here and not a bool as for the fogger, so do not reduce it to true
    /// and false.
    /// </summary>
    public override void addCommandUnitVisible(Unit unit, sbyte visible) => CreateCommand<LCUnitFogVisibleChanged>().Send(unit, visible);

    public override void addCommandUnitInForestChanged(Unit unit, bool inForest) => CreateCommand<LCUnitInForestChanged>().Send(unit, inForest);

    public override void addCommandUnitTask(Unit unit, sbyte task) => CreateCommand<LCUnitTaskSet>().Send(unit, task);

    public override void addCommandUnitMove(Unit unit, int x, int y, int length) => CreateCommand<LCUnitMove>().Send(unit, x, y, length);

    /// <summary>
    /// Carries a step besides the target and length that a move has. The start of a jump is a
    /// command of its own.
    /// </summary>
    public override void addCommandUnitJump(Unit unit, int x, int y, int step, int length) =>
        CreateCommand<LCUnitJump>().Send(unit, x, y, step, length);

    public override void addCommandUnitJumpStart(Unit unit) => CreateCommand<LCUnitJumpStart>().Send(unit);

    public override void addCommandUnitRotate(Unit unit, short angle) => CreateCommand<LCUnitRotate>().Send(unit, angle);

    /// <summary>
    /// What the logic calls siege is the special mode on the client: on maps to LCUnitSpecialTo,
    /// off to LCUnitSpecialFrom, both with the tick.
    /// </summary>
    public override void addCommandUnitSiegeOn(Unit unit, int tick) => CreateCommand<LCUnitSpecialTo>().Send(unit, tick);

    public override void addCommandUnitSiegeOff(Unit unit, int tick) => CreateCommand<LCUnitSpecialFrom>().Send(unit, tick);

    /// <summary>
    /// True stands for a shield. The buff methods below send the same command with false.
    /// </summary>
    public override void addCommandUnitShieldOn(Unit unit) => CreateCommand<LCUnitShieldOn>().Send(unit, true);

    public override void addCommandUnitShieldOff(Unit unit) => CreateCommand<LCUnitShieldOff>().Send(unit, true);

    /// <summary>
    /// The Under pair has command types of its own but uses the flag in the same way: true for
    /// shield, false for buff.
    /// </summary>
    public override void addCommandUnitUnderShieldOn(Unit unit) => CreateCommand<LCUnitUnderShieldOn>().Send(unit, true);

    public override void addCommandUnitUnderShieldOff(Unit unit) => CreateCommand<LCUnitUnderShieldOff>().Send(unit, true);

    /// <summary>
    /// Shares LCUnitShieldOn with the shield, so the flag is the only thing by which the receiver
    /// can tell them apart.
    /// </summary>
    public override void addCommandUnitBuffOn(Unit unit) => CreateCommand<LCUnitShieldOn>().Send(unit, false);

    public override void addCommandUnitBuffOff(Unit unit) => CreateCommand<LCUnitShieldOff>().Send(unit, false);

    public override void addCommandUnitUnderBuffOn(Unit unit) => CreateCommand<LCUnitUnderShieldOn>().Send(unit, false);

    public override void addCommandUnitUnderBuffOff(Unit unit) => CreateCommand<LCUnitUnderShieldOff>().Send(unit, false);

    /// <summary>
    /// Switching on also carries the initial visibility; later changes go through
    /// addCommandUnitFoggerVisible, and switching off needs only the unit.
    /// </summary>
    public override void addCommandUnitFoggerOn(Unit unit, bool visible) => CreateCommand<LCUnitFoggerOn>().Send(unit, visible);

    public override void addCommandUnitFoggerOff(Unit unit) => CreateCommand<LCUnitFoggerOff>().Send(unit);

    public override void addCommandUnitFoggerVisible(Unit unit, bool visible) => CreateCommand<LCUnitFoggerVisibleChanged>().Send(unit, visible);

    public override void addCommandUnitShoot(Unit unit, Weapon weapon) => CreateCommand<LCUnitShoot>().Send(unit, weapon);

    public override void addCommandUnitFlare(Unit unit, Weapon weapon) => CreateCommand<LCUnitFlare>().Send(unit, weapon);

    /// <summary>
    /// Shooter and bullet may each be null, so the command has to cope with damage that has no
    /// known source.
    /// </summary>
    public override void addCommandUnitDamage(Unit unit, short shellType, IShooter? shooter, Bullet? bullet) =>
        CreateCommand<LCUnitDamage>().Send(unit, shellType, shooter, bullet);

    public override void addCommandUnitHealthChanged(Unit unit, int health) => CreateCommand<LCUnitHealthChanged>().Send(unit, health);

    public override void addCommandUnitEnergyChanged(Unit unit, int energy) => CreateCommand<LCUnitEnergyChanged>().Send(unit, energy);

    public override void addCommandUnitOutOfFuel(Unit unit) => CreateCommand<LCUnitOutOfFuel>().Send(unit);

    public override void addCommandUnitWeaponRotate(Unit unit, Weapon weapon, short angle) =>
        CreateCommand<LCUnitWeaponRotate>().Send(unit, weapon, angle);

    /// <summary>
    /// A null target is passed on, so the receiver must handle a weapon that aims at nothing.
    /// </summary>
    public override void addCommandUnitWeaponTargeting(Unit unit, Weapon weapon, Dynamic? target) =>
        CreateCommand<LCUnitWeaponTargeting>().Send(unit, weapon, target);

    public override void addCommandUnitTransferToSide(Unit unit, BattleSide side) => CreateCommand<LCUnitTransferToSide>().Send(unit, side);

    public override void addCommandUnitMineLay(Unit unit) => CreateCommand<LCUnitMineLay>().Send(unit);

    public override void addCommandUnitSweep(Unit unit) => CreateCommand<LCUnitMineSweep>().Send(unit);

    /// <summary>
    /// Type and colour travel as plain integers; nothing here checks that they match an enum
    /// member.
    /// </summary>
    public override void addCommandUnitMarkSet(Unit unit, int type, int color) => CreateCommand<LCUnitMarkSet>().Send(unit, type, color);

    public override void addCommandUnitMarkRemove(Unit unit) => CreateCommand<LCUnitMarkRemove>().Send(unit);

    public override void addCommandUnitAction(Unit unit, int action) => CreateCommand<LCUnitAction>().Send(unit, action);

    /// <summary>
    /// The bullet is not passed on. The command gets the death type and the shooter, which may be
    /// null.
    /// </summary>
    public override void addCommandUnitDie(Unit unit, short deathType, Bullet? bullet, IShooter? shooter) =>
        CreateCommand<LCUnitDie>().Send(unit, deathType, shooter);

    /// <summary>
    /// Separate from dying, and carries neither cause nor shooter.
    /// </summary>
    public override void addCommandUnitErase(Unit unit) => CreateCommand<LCUnitErase>().Send(unit);

    public override void addCommandTransportUpdate(Unit unit) => CreateCommand<LCUnitTransportUpdate>().Send(unit);

    /// <summary>
    /// Takes no unit, so the command goes out without arguments.
    /// </summary>
    public override void addCommandUnitForcedMoveDisable() => CreateCommand<LCUnitForcedMoveDisable>().Send();

    /// <summary>
    /// Hiding and showing share one command type: true hides the listed types, false shows them
    /// again. The list is handed over as it is, without a check for an empty one.
    /// </summary>
    public override void addCommandUnitHideFromList(BattleSide side, List<UnitType> unTypes) =>
        CreateCommand<LCUnitHideFromList>().Send(side, unTypes, true);

    public override void addCommandUnitShowFromList(BattleSide side, List<UnitType> unTypes) =>
        CreateCommand<LCUnitHideFromList>().Send(side, unTypes, false);

    /// <summary>
    /// The weapon is sent only at creation; the later bullet commands identify the bullet alone.
    /// </summary>
    public override void addCommandBulletCreate(Bullet bullet, Weapon weapon) => CreateCommand<LCBulletCreate>().Send(bullet, weapon);

    public override void addCommandBulletTargeting(Bullet bullet) => CreateCommand<LCBulletTargeting>().Send(bullet);

    /// <summary>
    /// The target type goes through as the raw sbyte, so its reading is left to the command.
    /// </summary>
    public override void addCommandBulletExplode(Bullet bullet, sbyte targetType) => CreateCommand<LCBulletExplode>().Send(bullet, targetType);
}
