/*
 * Runs two copies of one battle side by side and feeds the digests of one to the other, as clients
 * do to notice that their battles differ. Digests are made at intervals, here with one at tick 50
 * and one at tick 100, and each battle keeps its own to compare with those it receives. A
 * difference marks the sending side as cheating and writes to the log. The other tests cover which
 * digests are compared, the check of the battle's start and the order that tests synchronisation.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.model.battle;

/// <summary>Two clients play the same battle and exchange the orders by which they check each other.</summary>
public class DigestOrderTests
{
    private readonly OrderGround own = new();
    private readonly OrderGround other = new();

    [Fact]
    public void AClientThatHasDivergedIsFoundOut()
    {
        other.Battle.OwnSide = other.Battle.Sides[2];
        var blamed = new List<int>();
        for (var tick = 0; tick < 160; tick++)
        {
            // Falls between the digests of ticks 50 and 100, so the first still agrees and the
            // second does not.
            if (tick == 70)
                other.Unit("tank").Life -= 500;
            own.Run(1);
            other.Run(1);
            if (BattleAct.tryInitCRC(other.Battle) is { } digest)
            {
                // The digest has to carry the sender's side, since that is the side blamed.
                digest.SideId = 2;
                Assert.Equal(0, BattleAct.performCommand(own.Battle, digest));
                blamed.Add(own.Battle.CrcCheatTick);
            }
        }

        // The third digest differs as well, but the tick first blamed is kept, and the log has a
        // single line for it.
        Assert.Equal([0, 100, 100], blamed);
        Assert.Equal((2, 1), (own.Battle.CrcCheatSide, own.Log.Lines.Count(line =>
            line.StartsWith("BattleCheat: CRC validation for side id=2(0) on tick 100"))));
        Assert.Equal(BattleAlliance.ALIVE_CHEAT, own.Battle.Sides[2].Alive);

        var details = new AICommCRCAnswer { SideId = 2, CrcInfo = other.Battle.Crcs.Single(kept => kept.Tick == 100) };
        BattleAct.performCommand(own.Battle, details);

        // The tank should have 1500 and has 500 less in the other battle; the last digit is left
        // open.
        Assert.Matches($"SId 1: un{own.Unit("tank").Id} life 1500!=100\\d, SId 2: ; ec ", own.Log.Lines[^1]);
    }

    /// <summary>
    /// With BotCrc at 7, tick 50 is accepted for 7 and 7 but not for 7 and 8, so both halves must
    /// match. Ticks 1000 and 10 have no digest kept. A negative tick is accepted although its
    /// values match nothing. Accepted rows give the tick plus 51: 50 gives 101 and -5 gives 46.
    /// </summary>
    [Theory]
    [InlineData(1000, 0, 0, 0)]
    [InlineData(10, 1, 1, 0)]
    [InlineData(50, 7, 7, 101)]
    [InlineData(50, 7, 8, 0)]
    [InlineData(-5, 1, 1, 46)]
    public void OnlyDigestsThatAreKeptAreCompared(int tick, int economic, int tactic, int validated)
    {
        own.Battle.BotCrc = 7;
        own.Run(51);
        var side = own.Battle.Sides[2];
        side.TickCrcValidated = 0;

        BattleAct.performCommand(own.Battle, new AICommCRC { SideId = 2, Tick = tick, CrcEconomic = economic, CrcTactic = tactic });

        Assert.Equal(validated, side.TickCrcValidated);
    }

    [Fact]
    public void AnotherStartOfTheBattleIsReported()
    {
        var same = new BattleVerify { Timestart = own.Battle.TimeStart, Randompos = own.Battle.Verify.Randompos, Randompos2 = own.Battle.Verify.Randompos2 };
        // The entries are copied into lists of their own, so changing one below leaves the
        // battle's own record as it was.
        same.ChestsId.AddRange(own.Battle.Verify.ChestsId);
        same.ChestsCoord.AddRange(own.Battle.Verify.ChestsCoord);
        BattleAct.performCommand(own.Battle, new AICommVerify { SideId = 2, Verify = same });
        Assert.Empty(own.Log.Lines);

        same.ChestsCoord[0] = new(1, 2);
        BattleAct.performCommand(own.Battle, new AICommVerify { SideId = 2, Verify = same });
        // The log names its own position first and the received one second.
        Assert.Contains("(32,24) != (1,2), ", Assert.Single(own.Log.Lines));
    }

    [Fact]
    public void AMissedSyncTestChangesTheNextDigest()
    {
        // Given to one battle alone. It must change the economic half of the next digest and leave
        // the tactical half equal.
        own.Give("SyncTest SideId=2 Value=5");
        own.Run(51);
        other.Run(51);

        Assert.NotEqual(own.Battle.CrcLast.CrcEconomic, other.Battle.CrcLast.CrcEconomic);
        Assert.Equal(own.Battle.CrcLast.CrcTactic, other.Battle.CrcLast.CrcTactic);
    }
}
