/*
 * Runs scripted commands directly on a battle and checks which units they pick and what changes
 * when units and buildings pass from side 1 to side 2. Front creates the battle, its units and its
 * buildings; each command is filled in and executed at once, and ticks run just where training or
 * walking is needed. The tests on passing compare the books of both sides, such as slots, counts,
 * points and gold, since these must move along with the objects.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

public class PickTests
{
    /// <summary>
    /// Numbers of kinds within a side. The full id of a unit type adds the side times
    /// Battle.TYPE_ID_DIAP, as the search for a barracks below does.
    /// </summary>
    private const int Rifleman = 30, Scout = 31, Transport = 39, Headquarters = 1, Barracks = 5;

    private readonly Front front = new();

    private Battle Battle => front.Battle;

    /// <summary>
    /// The expected text lists indexes into the units created below. Amount 0 sets no limit. With
    /// W=6 and H=1 row 10 alone fits; H=0 also takes in unit 2 at (10, 14), and a negative H picks
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0, "0 1 2 3")]
    [InlineData(2, 0, 0, 0, 0, "0 1")]
    [InlineData(0, GAICommandPickUnits.TYPE_EXACT, Scout, 0, 0, "1 3")]
    [InlineData(0, GAICommandPickUnits.TYPE_CATEGORY, UnitType.UNIT_CATEGORY_INFANTRY, 0, 0, "0 2")]
    [InlineData(0, 0, 0, 6, 1, "0 1")]
    [InlineData(0, 0, 0, 6, 0, "0 1 2")]
    [InlineData(0, 0, 0, 6, -1, "")]
    public void UnitsArePickedByKindAndPlace(int amount, int type, int subtype, int w, int h, string expected)
    {
        Unit[] units = [front.Create(1, Rifleman, 10, 10), front.Create(1, Scout, 14, 10), front.Create(1, Rifleman, 10, 14), front.Create(1, Scout, 30, 30)];

        new GAICommandPickUnits
        {
            SideId = 1, Id = 3, Base = -1, Amount = (sbyte)amount, Type = (sbyte)type, Subtype = subtype, X = 10, Y = 10, W = w, H = h,
        }.execute(Battle);

        Assert.Equal(expected, string.Join(' ', Battle.QuestDynamics.Units.Select(unit => Array.IndexOf(units, unit))));
        Assert.Same(Battle.QuestDynamics, Battle.QdList[3]);
    }

    [Fact]
    public void UnitsPassToASideAsLongAsItHasRoom()
    {
        var weak = front.Create(1, Rifleman, 10, 10);
        weak.Life = 1;
        var left = front.Create(1, Rifleman, 12, 10);
        // Fills every slot with one and the same unit and then frees slot 0, so side 2 has room
        // for exactly one more.
        Array.Fill(Battle.Sides[2].Units, front.Create(2, Scout, 40, 40));
        Battle.Sides[2].Units[0] = null;
        front.Type(2, Rifleman).Life = 100;

        new GAICommandPassUnits { SideId = 1, SideTo = 2, BaseTo = 4 }.execute(Battle);

        // The first unit gets the free slot and keeps its single point of life, although the type
        // of its new side has 100.
        Assert.Equal((2, 4, 1), (weak.Side.Id, weak.Base, weak.Life));
        Assert.Same(weak, Battle.Sides[2].Units[0]);
        Assert.Equal((1, 0), (left.Side.Id, left.Base));
        Assert.Equal((left.UnType.Cp, 1), (Battle.Sides[1].Cp, Battle.Sides[1].UnCount));
    }

    [Fact]
    public void CargoAndTraineesChangeSidesWithTheirHolders()
    {
        var (from, to) = (Battle.Sides[1], Battle.Sides[2]);
        to.Fract = from.Fract;
        var transport = front.Create(1, Transport, 10, 20);
        UnitAct.loadUnit(Battle, transport, front.Create(1, Rifleman, 11, 20));
        front.Build(1, Headquarters, 2, 2);
        from.Gold = 1000;
        var barracks = front.Build(1, Barracks, 10, 10);
        var order = new AICommBuyUnit { SideId = 1, Bu = barracks.Id, UnType = front.Type(1, Rifleman).Id };
        order.execute(Battle);
        // Lets the first training start, so that the second order below has to wait in the queue.
        front.Run(30);
        // Read before the second order. If side 1 has this much gold again after the buildings
        // have passed, the price of the queued unit was paid back to it.
        var (points, room, gold) = (from.Cp, transport.RemainCapacity, from.Gold);
        Assert.NotNull(barracks.CurrTrain);
        order.execute(Battle);

        new GAICommandPassUnits { SideId = 1, SideTo = 2 }.execute(Battle);
        new GAICommandPassBuildings { SideId = 1, SideTo = 2 }.execute(Battle);

        // Side 2 must hold exactly the points that side 1 had, and the rifleman on board must
        // neither free nor take room in the transport.
        Assert.Equal((0, 0, points, room), (from.Cp, from.UnCount, to.Cp, transport.RemainCapacity));
        Assert.Equal(gold, from.Gold);
        Assert.Empty(barracks.Queue);
        Assert.Same(barracks, BuildingAct.findBarracksToBuy(Battle, to, new UnitType { Id = 2 * Battle.TYPE_ID_DIAP + Rifleman }));
    }

    [Fact]
    public void InfantryStepsOffTheCornerOfAScriptedWall()
    {
        var rifleman = front.Create(1, Rifleman, 20, 10);
        UnitAct.cleanUnitFromMap(Battle, rifleman);
        // Puts the unit back on the very cell that becomes a corner of the wall, so it stands
        // inside the wall's area and still has to find its way out.
        UnitAct.teleportUnitInner(Battle, rifleman, 20, 10, true);

        new GAICommandWall { SideId = 1, X = 20, Y = 10, W = 2, H = 2 }.execute(Battle);
        front.Send(rifleman, 30, 10);

        front.RunUntil(() => rifleman.X == 30, 300);
    }

    [Fact]
    public void ABuildingServesTheSideItPassesTo()
    {
        var (from, to) = (Battle.Sides[1], Battle.Sides[2]);
        new GAICommandBuilding { SideId = 1, TypeId = Barracks, X = 10, Y = 10 }.execute(Battle);
        var barracks = from.Buildings[0];
        // The kind is the index under which both sides count their buildings in BuContrib.
        var kind = barracks.BuType.Levels[0].Kind;

        new GAICommandPassBuildings { SideId = 1, SideTo = 2 }.execute(Battle);

        Assert.Null(from.Buildings[0]);
        // Pairs are side 1 and side 2: the building must leave every count of the old side and
        // appear once in the new one.
        Assert.Equal((0, 1), (from.BuContrib[kind], to.BuContrib[kind]));
        Assert.Equal((0, 1), (from.Barracks.Count, to.Barracks.Count));
        Assert.Equal((0, 1), (from.BuCount, to.BuCount));
        Assert.Equal(to.Alliance, barracks.Alliance);
    }
}
