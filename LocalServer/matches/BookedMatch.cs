/*
 * Holds what one player got out of one match and turns it into the message that shows him the
 * result. Only his own figures and the battle's number are kept here; Describe looks up the sides,
 * the type and the description in the history by that number, and Columns puts his side first.
 */
using com.stonecrow.vyr.entities.battle;

namespace LocalServer.Matches;

/// <summary>One player's share of a match. The sides and their figures stand in the history.</summary>
internal sealed record BookedMatch(int BattleId, int Ticks, int SideId, bool IsWon, int Credits, int Stars, int Influence,
    int PremiumCredits = 0, int PremiumStars = 0, int Points = 0) : BookedResult(Ticks)
{
    /// <summary>
    /// Gives null when the history doesn't know the battle or has no description of it. The premium
    /// part of the stars is counted in Stars and also stands alone in WinExperience: with 20 stars
    /// and 10 premium stars they are 30 and 10. Credits, by contrast, leaves the premium part out,
    /// and only TotalCredits adds it.
    /// </summary>
    public override Message? Describe(ServerContent content, BattleHistory history) =>
        history.Find(BattleId) is not { Description: not null } battle ? null : new PvPBattlePointsMessage
        {
            BattleId = BattleId,
            BattleType = battle.BattleType,
            Description = battle.Description,
            BattleResults = battle,
            PvpClientStatistics = new()
            {
                Win = IsWon,
                SideId = SideId,
                Duration = Ticks,
                TimeCoefficient = Time,
                Credits = Credits,
                PremiumCredits = PremiumCredits,
                TotalCredits = Credits + PremiumCredits,
                Stars = Stars + PremiumStars,
                WinExperience = PremiumStars,
                Influence = Influence,
                Points = Points,
                ResultList = Columns([.. battle.Alliances.SelectMany(alliance => alliance.Sides)]),
            },
        };

    /// <summary>The player's own comes first.</summary>
    private List<BattleSideStatistics> Columns(List<PublicBattleSideResults> sides) =>
        [.. sides.OrderBy(side => side.SideId != SideId).Select(side => new BattleSideStatistics
        {
            Profile = side.Profile,
            Alliance = (sbyte)side.AllianceId,
            UnitsAmount = side.UnitsAmount,
            EnemyUnitsAmount = side.EnemyUnitsAmount,
            BuildingsAmount = side.BuildingsAmount,
            EnemyBuildingsAmount = side.EnemyBuildingsAmount,
            Activity = side.Activity,
        })];
}
