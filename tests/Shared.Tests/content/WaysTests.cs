using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.content;

public class WaysTests
{
    private const int Bridgehead = 2;
    private const int Rifleman = 30, LightTank = 32;

    /// <summary>Nooks in the shore of the bay once drew most of the soldiers there, as the crow flies they lie near.</summary>
    [Theory]
    [InlineData(80, 44)]
    [InlineData(84, 48)]
    [InlineData(92, 52)]
    public void SoldiersSentBehindTheBayTakeTheRoad(short x, short y)
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var mission = content.Missions[Bridgehead];
        var battle = content.CreateBattle(BattleSetup.Of(mission, BattleSeat.Of(mission, mission.Fraction.Id), 1));
        foreach (var enemies in battle.Gai.Commands.Where(command => command is GAICommandTroopDrop { SideId: 2 } or GAICommandTroopCute))
            enemies.Enabled = 0;
        battle.init();
        BattleAct.process(battle);
        BattleAct.process(battle);
        var soldiers = battle.Sides[1].Units.Where(unit => unit is { Life: > 0, UnType.Category: not UnitType.UNIT_CATEGORY_SHIP }).ToList();

        BattleAct.performCommand(battle, new AICommUnitsMove { SideId = 1, Units = [.. soldiers.Select(unit => unit.Id)], X = x, Y = y });

        var strays = new HashSet<Unit>();
        while (battle.GlobalTick < 2400)
        {
            BattleAct.process(battle);
            strays.UnionWith(soldiers.Where(soldier => soldier is { Life: > 0, X: < 48, Y: > 54 }));
        }

        Assert.Equal(9, soldiers.Count);
        Assert.Empty(strays);
    }

    /// <summary>Places in a group may lie in the sea, and along the shore there always seems to be a gap somewhere.</summary>
    [Fact]
    public void ASoldierSentIntoTheSeaWaitsOnTheShore()
    {
        var soldier = Send("twin_fords", Rifleman, (23, 67), (17, 79), 600);

        Assert.InRange(soldier.X, 15, 25);
        Assert.False(soldier.Moving);
    }

    /// <summary>The way round the bay first looks into a corner between the shore and the wood.</summary>
    [Fact]
    public void ATankDoesNotTurnBackInACornerForEver()
    {
        var tank = Send("salt_bay", LightTank, (14, 45), (80, 66), 720);

        Assert.InRange(tank.X, 78, 82);
    }

    /// <summary>Sends a unit over a map that its side knows, and lets some ticks pass.</summary>
    private static Unit Send(string map, int type, (int X, int Y) from, (short X, short Y) to, int ticks)
    {
        var content = BattleContent.Load(BattleContent.FindFolder());
        var battle = content.CreateBattle(new BattleSetup { Map = map, Seats = [new(1, 0), new(2, 1)] });
        battle.init();
        FogAct.clearAllianceFogCompletely(battle, battle.Alliances[0]);
        BattleAct.process(battle);
        var side = battle.Sides[1];
        var unit = UnitAct.createUnit(battle, null, side, BattleAct.getEntity(battle, side.UnTypes, type, side), from.X, from.Y, true, 0, false, -1, null);

        BattleAct.performCommand(battle, new AICommUnitsMove { SideId = 1, Units = [unit.Id], X = to.X, Y = to.Y });
        while (battle.GlobalTick < ticks)
            BattleAct.process(battle);
        return unit;
    }
}
