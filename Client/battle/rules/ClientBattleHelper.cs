/*
 * Answers questions about the whole battle, such as who else takes part, how long it has run and
 * which panels to show. Each answer is worked out anew from ClientBattleContext, so the battle and
 * the own side must be there first. The chat question builds on the ones about other players.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Questions about the battle as a whole.</summary>
public static class ClientBattleHelper
{
    /// <summary>
    /// Ten minutes are counted in ticks of the battle: 6000 means ten a second.
    /// </summary>
    private const int TenMinutes = 6000, TeamOfThree = 3;

    private static ClientBattleSideOwn Own => ClientBattleContext.OwnSide;

    private static int BattleType => ClientBattleContext.Battle.BattleType;

    public static bool IsHaveAlliedPlayers() => Own.Alliance.Sides.Exists(IsOtherPerson);

    public static bool IsHaveOtherPlayers() => ClientBattleContext.Sides.Values.Any(IsOtherPerson);

    /// <summary>
    /// Also true when there is no team record or the player isn't in it, because neither gives 3.
    /// </summary>
    public static bool IsSingleOrDoubleTeam() => ClientBattleContext.Battle.TeamMemberRecord?.GetValueOrDefault(Own.BattleSide.ProfileId) != TeamOfThree;

    /// <summary>An ally has fled.</summary>
    public static bool IsHaveAlliedIdle() =>
        Own.Alliance.Sides.Exists(side => side != Own && side.BattleSide is { Alive: BattleAlliance.ALIVE_FLEE } or { Flee: true });

    public static bool IsHaveAlliedHQDestroyed() => Own.Alliance.Sides.Exists(side => side.BattleSide.Hqs.Count == 0);

    public static bool IsLessThan10Minutes() => ClientBattleContext.Battle.GlobalTick < TenMinutes;

    public static bool IsShowChat(bool needAllied)
    {
        // Checked first, so replays, the map editor and IsOB rule out the chat even for the battle
        // types below that otherwise show it.
        if (BattleStartModeHelper.IsReplay || BattleStartModeHelper.IsMapEditor || ClientBattleContext.IsOB)
            return false;
        // These types show the chat without looking for others; elsewhere it takes another person,
        // in the own alliance or on whichever side.
        return BattleType is BattleTypes.RANKING or BattleTypes.RANKING_PVE2 or BattleTypes.MATCHING_CHAOS
            || (needAllied ? IsHaveAlliedPlayers() : IsHaveOtherPlayers());
    }

    public static bool NeedShowBattleDetail() => !BattleStartModeHelper.IsMapEditor
        && BattleType is not (BattleTypes.RANDOM or BattleTypes.TOURNAMENT or BattleTypes.PVE or BattleTypes.MATCHING_PVE2 or BattleTypes.CLAN_COMPETITION);

    /// <summary>
    /// Leaves out the own side, so a player alone among computer sides counts as having no company.
    /// </summary>
    private static bool IsOtherPerson(ClientBattleSide side) => side != Own && side.BattleSide.PlayerType == BattleSide.PLAYER_TYPE_ALIVE;
}
