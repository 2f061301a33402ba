/*
 * Answers from the player's point of view whose a side or entity is, by comparing it with OwnSide
 * and its alliance in ClientBattleContext. The entity methods pass the entity's side on to the
 * side methods, so the rule for each relation stands in one place. OwnSide must be set before the
 * own and ally questions are asked.
 */
namespace com.stonecrow.vyr.scenes.battle.utils;

/// <summary>Who belongs to whom. The own side counts as an ally.</summary>
public static class BattleEntityUtils
{
    private const int Confederation = 1, Resistance = 2;

    /// <summary>
    /// Own units have a colour apart from allies, yet the ally checks are true for them too; test
    /// for own first when choosing between the two.
    /// </summary>
    public static Color OwnLifeColor { get; } = new(20 / 255f, 1, 0);

    public static Color EnemyLifeColor { get; } = new(1, 20 / 255f, 0);

    public static Color AllyLifeColor { get; } = new(0, 1, 1);

    public static bool IsOwnSide(ClientBattleSide side) => side == ClientBattleContext.OwnSide;

    public static bool IsAllySide(ClientBattleSide side) => IsAllyAlliance(side.Alliance);

    public static bool IsAllySides(ClientBattleSide side0, ClientBattleSide side1) => side0.Alliance == side1.Alliance;

    public static bool IsAllyAlliance(ClientBattleAlliance alliance) => alliance == ClientBattleContext.OwnSide.Alliance;

    /// <summary>
    /// Compares ids, because BattleAlliance is another type than the client's alliance and can't be
    /// matched with it directly.
    /// </summary>
    public static bool IsAllyAlliance(BattleAlliance alliance) => alliance.Id == ClientBattleContext.OwnSide.Alliance.Id;

    public static bool IsOwnEntity(IClientEntityOwnable entity) => IsOwnSide(entity.Side);

    public static bool IsAllyEntity(IClientEntityOwnable entity) => IsAllySide(entity.Side);

    /// <summary>
    /// Left is a matter of the alliance, not of the player: the own side can be on either hand.
    /// </summary>
    public static bool IsLeftEntity(IClientEntityOwnable entity) => entity.Side.Alliance.Id == ClientBattleContext.LeftAlliance.Id;

    public static bool IsAllyEntities(IClientEntityOwnable entity0, IClientEntityOwnable entity1) => IsAllySides(entity0.Side, entity1.Side);

    public static bool IsConfederation(ClientBattleSide side) => side.Fraction.Id == Confederation;

    public static bool IsResistance(ClientBattleSide side) => side.Fraction.Id == Resistance;
}
