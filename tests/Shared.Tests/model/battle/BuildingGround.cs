/*
 * Sets up a battle from the game's content on an empty 62 by 62 map and gives tests short calls to
 * place, order and destroy things in it. The constructor replaces the map, script and logger,
 * initialises the battle and then places three buildings, so tests can rely on Own.Buildings[0]
 * being the headquarters and slot 2 being the next one filled. Placing and ordering act on the
 * battle at once, while time passes solely in Run and RunUntil.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;

namespace Shared.Tests.model.battle;

/// <summary>
/// Open ground with two sides that have the game's own types. Side 1 has a headquarters at 4,4 and a construction yard at
/// 13,4, side 2 a headquarters at 54,54. Types go by the number they have for the first faction.
/// </summary>
internal sealed class BuildingGround
{
    public const int Headquarters = 1;
    public const int PowerStation = 2;
    public const int ConstructionYard = 4;
    public const int Barracks = 5;
    public const int AirFactory = 9;
    public const int Airport = 10;
    public const int Bunker = 14;
    public const int Wall = 15;
    public const int Rifleman = 30;
    public const int Tank = 33;
    public const int Fighter = 36;

    /// <summary>
    /// Loaded once and shared by the battles of all instances, so a test that changes a type taken
    /// from it may affect later tests.
    /// </summary>
    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    public BuildingGround(CommandAdd? view = null)
    {
        Battle = Content.CreateBattle(new BattleSetup { Map = "twin_fords", Seats = [new(1, 0), new(2, 1)] });
        // Map, script, view and logger are in place before init, so that init already works with
        // them.
        Battle.Map = TestBattle.CreateMap(62, 62);
        Battle.Gai = new GAI { Commands = [] };
        Battle.CommandAdd = view ?? Battle.CommandAdd;
        Battle.Logger = Log;
        Battle.init();
        Build(1, Headquarters, 4, 4);
        Build(1, ConstructionYard, 13, 4);
        Build(2, Headquarters, 54, 54);
    }

    public Battle Battle { get; }

    public ErrorLog Log { get; } = new();

    public BattleSide Own => Battle.Sides[1];

    /// <summary>
    /// The index is made of the side's number range, 100 for each side before it, and the type.
    /// Headquarters of side 2 is therefore 2 * TYPE_ID_DIAP + 101.
    /// </summary>
    public BuildingType BuildingType(int side, int type) =>
        Battle.Sides[side].BuTypes[side * Battle.TYPE_ID_DIAP + (side - 1) * 100 + type];

    public UnitType UnitType(int side, int type) =>
        Battle.Sides[side].UnTypes[side * Battle.TYPE_ID_DIAP + (side - 1) * 100 + type];

    public Building Build(int side, int type, int x, int y, bool built = true)
    {
        var state = built ? Building.STATE_ACTIVE : Building.STATE_BUILDING;
        // The call returns a slot in the side's Buildings, not the building itself.
        var slot = BuildingAct.createBuilding(
            Battle, Battle.Sides[side], BuildingType(side, type), x, y, 0, 270, state, 0, false, 0, 0);
        return Battle.Sides[side].Buildings[slot];
    }

    public Unit Create(int side, int type, int x, int y) =>
        UnitAct.createUnit(Battle, null, Battle.Sides[side], UnitType(side, type), x, y, true, 0, false, 0, null);

    /// <summary>Sends a unit as an order does.</summary>
    public void Send(Unit unit, int x, int y)
    {
        (unit.DestX, unit.DestY) = ((short)x, (short)y);
        UnitAct.setUnObjXY(Battle, unit, x, y);
        UnitAct.setDefend(Battle, unit, x, y);
    }

    public void Order(Building barracks, int unit, int count) =>
        BuildingAct.addToQueue(Battle, barracks, barracks.Queue, UnitType(barracks.Side.Id, unit), count, false);

    public void Destroy(Building building)
    {
        // A negative life marks a building that is falling; it reaches zero when the wreck is
        // gone, ticks later.
        building.Life = -1;
        BuildingAct.destroyBuilding(Battle, building, false, null);
    }

    public void Run(int ticks)
    {
        for (var i = 0; i < ticks; i++)
            BattleAct.process(Battle);
    }

    /// <summary>Runs until something has happened and returns after how many ticks.</summary>
    public int RunUntil(Func<bool> happened, int atMost)
    {
        // The condition is checked before each tick and not after the last one, so a limit of 31
        // accepts what happens within 30 ticks. Something already true returns 0.
        for (var i = 0; i < atMost; i++)
        {
            if (happened())
                return i;
            BattleAct.process(Battle);
        }

        Assert.Fail($"It has not happened within {atMost} ticks");
        // Not reached, because Assert.Fail throws; the compiler still wants a return value.
        return -1;
    }
}
