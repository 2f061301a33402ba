/*
 * Checks how the record of a battle is split into sides. Fight builds four players in two
 * alliances, 1 with 3 against 2 with 4, and the expected string lists what FoughtSide.Of makes of
 * them. The figures of a player follow from his number, so a sum shows whose results went into it.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.scenes.main.gui;

[Collection("engine")]
public sealed class FoughtSideTests
{
    private const int Pairs = 8, ThreeASide = 16;

    /// <summary>Players by their numbers, and what all of the side have destroyed and lost; whoever has won bears a star.</summary>
    [Theory]
    [InlineData(BattleTypes.RANDOM, 2, "1* 1/10 | 2 2/20")]
    [InlineData(BattleTypes.RANDOM, ThreeASide, "1* 1/10 | 2 2/20")]
    [InlineData(BattleTypes.RANDOM, Pairs, "1,3* 4/40 | 2,4 6/60")]
    [InlineData(BattleTypes.SKIRMISH, Pairs, "1,3* 4/40 |  6/60")]
    public void Sides_follow_from_the_kind_of_battle(int type, int players, string expected) =>
        Assert.Equal(expected, string.Join(" | ", FoughtSide.Of(Fight(type, players)).Select(side =>
            string.Join(',', side.Players.Select(one => one.Profile.Id)) + (side.IsWinner ? "* " : " ") + side.Units)));

    [Fact]
    public void A_broken_record_has_no_sides()
    {
        var battle = Fight(BattleTypes.RANDOM, Pairs);
        // One alliance is left, and the answer is an empty list rather than an exception.
        battle.Alliances.RemoveAt(1);
        Assert.Empty(FoughtSide.Of(battle));
    }

    /// <summary>
    /// In a skirmish the second player is 3, the ally of 1; the opposing side then keeps its 6/60
    /// but names no players.
    /// </summary>
    private static PublicBattleResults Fight(int type, int players)
    {
        PublicBattleSideResults[] sides = [Side(1, stars: 1), Side(2, stars: 0), Side(3, stars: 1), Side(4, stars: 0)];
        return new()
        {
            BattleType = type,
            Description = new() { Players = players },
            Player1 = sides[0],
            Player2 = sides[type == BattleTypes.SKIRMISH ? 2 : 1],
            Alliances = [new() { AllianceId = 0, Sides = [sides[0], sides[2]] }, new() { AllianceId = 1, Sides = [sides[1], sides[3]] }],
        };
    }

    /// <summary>
    /// Player 3 has 3 destroyed and 30 lost, which with 1/10 of player 1 makes the 4/40 of their
    /// pair.
    /// </summary>
    private static PublicBattleSideResults Side(int id, int stars) =>
        new()
        {
            Profile = new PublicProfile(id) { Fraction = new Fraction { Id = Fraction.CONFEDERATION_ID } },
            Stars = stars,
            EnemyUnitsAmount = id,
            UnitsAmount = 10 * id,
        };
}
