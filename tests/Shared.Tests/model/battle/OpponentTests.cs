/*
 * Plays whole battles against the scripted opponent and checks what it builds, rebuilds and
 * attacks. The script gives side 2 a base plan, a route, an army and an attack order, and gives
 * side 1 two buildings. Front loads it with the game's own content, and the tests then advance the
 * battle by ticks and look at the sides' buildings and units. The tick limits are upper bounds for
 * slow steps such as building or marching, so changed build times or speeds in the content can
 * break them.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class OpponentTests
{
    /// <summary>
    /// These numbers have to agree with the typeId values in the script, which cannot refer to the
    /// constants.
    /// </summary>
    private const int Headquarters = 1, PowerStation = 2, Yard = 4, Barracks = 5, Factory = 7;

    // The opponent in the east has a plan; the player in the west only what the script puts there.
    private const string Script = """
        <gai xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance">
          <buildingsBases>
            <buildingsBase>
              <buildings>
                <building xsi:type="GAIBuildingConstr" id="1" typeId="1" x="38" y="10" />
                <building xsi:type="GAIBuildingConstr" id="2" typeId="4" x="32" y="10" />
                <building xsi:type="GAIBuildingConstr" id="3" typeId="2" x="38" y="16" />
                <building xsi:type="GAIBuildingConstr" id="4" typeId="2" x="42" y="16" />
                <building xsi:type="GAIBuildingConstr" id="5" typeId="5" x="32" y="16" />
                <building xsi:type="GAIBuildingConstr" id="6" typeId="7" x="32" y="20" tick="150" />
                <building xsi:type="GAIBuildingUpgrade" id="1" level="1" tick="150" />
              </buildings>
            </buildingsBase>
          </buildingsBases>
          <commands>
            <command xsi:type="GAICommandBuilding" sideId="1" typeId="1" x="4" y="40" />
            <command xsi:type="GAICommandBuilding" sideId="1" typeId="2" x="10" y="40" />
            <command xsi:type="GAICommandRoute" sideId="2">
              <coordinates><item x="28" y="28" gather="1" delay="20" /><item x="10" y="36" gather="0" /></coordinates>
            </command>
            <command xsi:type="GAICommandArmySet" sideId="2" interval="300"><units><item type="30" count="4" /></units></command>
            <command xsi:type="GAICommandAttackSet" sideId="2" interval="900" type="1" delay="-1" />
          </commands>
        </gai>
        """;

    /// <summary>
    /// Created anew for each test, so each starts at the script's beginning.
    /// </summary>
    private readonly Front front = new(Script);

    private BattleSide Opponent => front.Battle.Sides[2];

    [Fact]
    public void ThePlanStandsAtOnceAndGrowsStepByStep()
    {
        // One tick puts up the five buildings without a tick value, in the order of the plan. The
        // factory and the upgrade, both marked 150, are still missing.
        front.Run(1);
        Assert.Equal([Headquarters, Yard, PowerStation, PowerStation, Barracks], Standing().Select(bu => (int)bu.BuType.Type));

        // After 201 ticks the factory is under construction while the headquarters is still merely
        // active: the upgrade waits, though its tick has passed as well. By 301 it has begun.
        front.Run(200);
        var factory = Standing().Single(bu => bu.BuType.Type == Factory);
        Assert.Equal(Building.STATE_BUILDING, factory.State);
        Assert.Equal(Building.STATE_ACTIVE, Opponent.Hqs[0].State);

        front.Run(100);
        Assert.Equal(Building.STATE_UPGRADE, Opponent.Hqs[0].State);
        front.RunUntil(() => factory.State == Building.STATE_ACTIVE && Opponent.Hqs[0].Upg == 1, 2000);
    }

    [Fact]
    public void WhatIsLostIsBuiltAgain()
    {
        front.Run(1);
        // Has to be looked up before it is destroyed, since Standing leaves out what has no life
        // left.
        var barracks = Standing().Single(bu => bu.BuType.Type == Barracks);
        Destroy(barracks);

        // Asks for an active building, so a construction site that has just been placed is not
        // enough.
        front.RunUntil(() => Standing().Any(bu => bu.BuType.Type == Barracks && bu.State == Building.STATE_ACTIVE), 2000);
    }

    [Fact]
    public void AnArmyGathersAndDestroysTheEnemyBase()
    {
        // The unit list can contain null entries, hence the null checks. An attack on any unit
        // means that the army has set out.
        front.RunUntil(() => Opponent.Units.Any(un => un?.Attack != null), 1000);
        var army = Opponent.Units.First(un => un?.Attack != null)!.Attack;
        // Four is the count the script asks for in its army set.
        Assert.True(army.Count >= 4, $"{army.Count} units set out");

        // The base counts as destroyed when side 1 has no headquarters left; 12000 ticks cover
        // gathering, marching and fighting.
        front.RunUntil(() => front.Battle.Sides[1].Hqs.Count == 0, 12000);
    }

    [Fact]
    public void AScheduleIsWorkedOffWhileTheHeadquartersStands()
    {
        // Lets the script's two buildings of side 1 appear first, so that the scheduled ones take
        // the indexes 2 and 3.
        front.Run(50);
        var side = front.Battle.Sides[1];
        // Leaves two constructions for the schedule, which then works off one per 100 ticks.
        foreach (var x in new[] { 14, 18 })
            new GAICommandConstruction { SideId = 1, TypeId = PowerStation, X = x, Y = 40, State = 1 }.execute(front.Battle);
        new GAICommandConstructionSchedule { SideId = 1, Interval = 100, State = GAICommandConstructionSchedule.STATE_HQ }.execute(front.Battle);

        front.Run(100);
        // After one interval the first construction, at column 14, stands as the third building;
        // the one at 18 is still waiting.
        Assert.Equal((14, 3), (side.Buildings[2].X, side.BuCount));
        Destroy(side.Hqs[0]);
        front.Run(100);

        // Without the headquarters the schedule breaks off: it is broken but not finished, and the
        // second building does not come in the next interval.
        Assert.True(side.ConstructionSchedules[0] is { Broken: true, Finished: false });
        Assert.Null(side.Buildings[3]);
    }

    private void Destroy(Building building)
    {
        // Life is set below zero first, so Standing no longer counts the building.
        building.Life = -1;
        BuildingAct.destroyBuilding(front.Battle, building, false, null);
    }

    /// <summary>
    /// Entries of the building list can be null; the pattern drops them together with those without
    /// life.
    /// </summary>
    private IEnumerable<Building> Standing() => Opponent.Buildings.Where(bu => bu is { Life: > 0 });
}
