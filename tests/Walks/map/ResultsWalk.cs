/*
 * Has the server send results that are put together by hand, and looks at the windows that the
 * client opens for them, without any battle. Play starts with a campaign mission in
 * ReadHardMission and goes on with team battles in ReadMatch, which gets the statistics of each
 * side from SideOf. The code inside Server.Do works on the server's world, the steps around it on
 * the client. A result is closed before the next is sent, so that two don't meet.
 */
using LocalServer.Accounts;
using LocalServer.Campaigns;

namespace Walks;

/// <summary>The results that the other walks don't fight for: lost team battles, and what only other servers send.</summary>
internal sealed class ResultsWalk : Walk
{
    private const int LastMission = 11, Duel = 401, TwoAgainstTwo = 405, ThreeAgainstThree = 417;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        ReadHardMission();
        ReadMatch("tournament", BattleTypes.TOURNAMENT, Duel, "01", isWon: true, "pvpResults");
        ReadMatch("pair-won", BattleTypes.RANDOM, TwoAgainstTwo, "0101", isWon: true, "2X2SubResults");
        ReadMatch("pair-lost", BattleTypes.RANDOM, TwoAgainstTwo, "0101", isWon: false, "2X2SubResults");
        ReadMatch("alone", BattleTypes.RANDOM, ThreeAgainstThree, "0111", isWon: true, "pvpResults");
        ReadMatch("three-a-side", BattleTypes.RANDOM, ThreeAgainstThree, "010101", isWon: true, "pvpResults");
        ReadMatch("cooperative-lost", BattleTypes.SKIRMISH, TwoAgainstTwo, "0101", isWon: false, "skirmishSubResults");
    }

    private void ReadHardMission()
    {
        Server.Do(world =>
        {
            // Describe supplies a whole message for a booked mission, so only the figures for the
            // difficulty have to be written over it.
            var result = (PvEBattlePointsMessage)new BookedMission(LastMission, Ticks: 7000, Stars: 2, Aims: [true, false], Credits: 750, FormerBest: 0)
                .Describe(world.Content, Server.Battles.History)!;
            // The figures fit together: 1500 less the former 400 leaves 1100, the number that the
            // window must reach by counting up.
            var figures = result.PveClientStatistics;
            (figures.Difficulty, figures.CreditsDifficulty, figures.CreditsPrevious, figures.CreditsStars) = (1, 1500, 400, 1100);
            world.PlayerOf(1)!.Send(result);
        });
        Point("pveResults/buttonOk");
        var mission = ClientMainContext.PVEMissions[^1].Description;
        // Both buttons are set up by a direct call for the last mission in the client's list. The
        // report that is opened below must carry this mission's id.
        MainUI.Screen.BattleResult.ReportButton.Initiate(mission);
        MainUI.Screen.BattleResult.VideoButton.Initiate(mission);
        WaitUntil("the credits have counted up by themselves", () => Read("rewards").Contains("1100"));
        PictureAtAllSizes("hard-mission", "battle_result");
        Click("ReportButton");
        Expect(LogText.Contains($"miss={mission.Id}&frac=1"), "the form is opened for the mission");
        Click("pveResults/buttonOk");
    }

    /// <param name="alliances">One digit for each side.</param>
    private void ReadMatch(string title, int battleType, int missionId, string alliances, bool isWon, string view)
    {
        // In a defeat the 40 credits are the whole sum, and the parts for premium, time and
        // victory are zero.
        int credits = isWon ? 540 : 40;
        // The first digit stands for the player's own side: "0111" sets him alone against three,
        // and "0101" makes the third side his partner. Subtracting '0' turns the digit into its
        // number.
        Server.Do(world => world.PlayerOf(1)!.Send(new PvPBattlePointsMessage
        {
            BattleType = battleType,
            Description = world.Content.Battle.Missions[missionId],
            PvpClientStatistics = new()
            {
                Win = isWon, TimeCoefficient = "12:40", Stars = 30, Influence = 10, Points = 25, TotalCredits = credits,
                Credits = isWon ? 300 : credits, PremiumCredits = isWon ? 150 : 0, TimeExperience = isWon ? 90 : 0, WinExperience = isWon ? 10 : 0,
                ResultList = [.. alliances.Select((alliance, index) => SideOf(world, index, alliance - '0'))],
            },
        }));
        WaitUntil("the credits are whole without a tap", () => Read(view).Contains($"{credits}"));
        Pass(3);
        Picture(title);
        CloseResult();
    }

    /// <summary>
    /// Index 0 is the player himself, the others are computers with long names. The amounts shift
    /// with the index: side 3 has 145 enemy units and 123 of its own. With up to six sides no
    /// number occurs twice among them, so a figure in the wrong place can be seen in the picture.
    /// </summary>
    private static BattleSideStatistics SideOf(LocalServer.World world, int index, int alliance)
    {
        var own = world.Describe(world.Accounts[1].Profile);
        var profile = index == 0 ? own : world.Describe(Likeness.OfComputer(index, "Longest Name " + index, 1 + index % 2, own));
        // Only the second side shows premium, so a single picture has both kinds of entry.
        profile.ShowPremium = index == 1;
        return new()
        {
            Profile = profile, Alliance = (sbyte)alliance, Activity = 50 + index,
            EnemyUnitsAmount = 148 - index, UnitsAmount = 120 + index, EnemyBuildingsAmount = 23 - index, BuildingsAmount = 11 + index,
        };
    }
}
