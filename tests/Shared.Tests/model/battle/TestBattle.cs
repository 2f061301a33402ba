/*
 * Builds small battles in memory, with two alliances of one side each, so that tests need no game
 * content. Create makes and initialises the battle; AddUnit and AddBuilding then place things for
 * a side, using types from CreateType and CreateBuildingType. Neither links its object into the
 * alliances' hashes, so a test that searches there must do that itself.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;

namespace Shared.Tests.model.battle;

/// <summary>A started battle of two sides on flat ground, with nothing on it.</summary>
internal static class TestBattle
{
    public static Battle Create(int width = 40, int height = 40, Action<Battle>? change = null)
    {
        // Kept in a variable because OwnSide and the first alliance must refer to the same object.
        var own = CreateSide(1);
        var battle = new Battle
        {
            TimeStart = 1,
            MiscData = BattleTables.createMiscData(),
            MintData = BattleTables.createMintData(),
            Map = CreateMap(width, height),
            Alliances = [new() { Id = 1, Sides = [own] }, new() { Id = 2, Sides = [CreateSide(2)] }],
            OwnSide = own,
            AllUnitType = [],
            BoostTypes = [],
            Gai = new GAI { Commands = [] },
            BoostStepTime = [-1],
        };
        // Runs before init, so that init already works with the changed values.
        change?.Invoke(battle);
        battle.init();
        return battle;
    }

    public static BattleMap CreateMap(int width, int height, Func<int, int, sbyte>? pass = null)
    {
        // Rows come first: a cell is reached as Cells[y][x].
        var cells = new BattleCell[height][];
        for (var y = 0; y < height; y++)
        {
            cells[y] = new BattleCell[width];
            // Without a pass function every cell is ground.
            for (var x = 0; x < width; x++)
                cells[y][x] = new BattleCell { Build = true, Pass = pass?.Invoke(x, y) ?? BattleCell.PASS_GROUND };
        }

        return new BattleMap { MapW = (short)width, MapH = (short)height, Cells = cells };
    }

    /// <summary>Puts a unit into the next slot of its side and into sight of everyone, but not on the map.</summary>
    public static Unit AddUnit(Battle battle, int side, UnitType type, int x, int y)
    {
        var owner = battle.Sides[side];
        // Visible and Next have one entry for each of the two alliances. Until ticks of -1 lie
        // before the first tick, so neither shield nor buff is active.
        var unit = new Unit
        {
            Id = battle.grantNextDynId(),
            Side = owner,
            Alliance = owner.Alliance,
            UnType = type,
            Life = type.Life,
            X = (short)x,
            Y = (short)y,
            Visible = [true, true],
            Next = new Unit[2],
            ShieldUntilTick = -1,
            BuffUntilTick = -1,
        };
        // UnCount is both the number of units and the next free slot, so the two must change
        // together.
        owner.Units[owner.UnCount++] = unit;
        return unit;
    }

    public static Building AddBuilding(Battle battle, int side, BuildingType type, int x, int y)
    {
        var owner = battle.Sides[side];
        var building = new Building
        {
            Id = battle.grantNextDynId(),
            Side = owner,
            Alliance = owner.Alliance,
            BuType = type,
            Life = type.Levels[0].Life,
            State = Building.STATE_ACTIVE,
            X = (short)x,
            Y = (short)y,
            Visible = [Building.VISIBLE_TRUE, Building.VISIBLE_TRUE],
            VisibleUntilTick = new int[2],
            UpgFogged = new sbyte[2],
            Next = new Building[2],
        };
        owner.Buildings[owner.BuCount++] = building;
        // X and Y are the corner with the lowest coordinates. A building 6 wide and 2 high at (8,
        // 5) fills columns 8 to 13 of rows 5 and 6, and all of them must lie on the map.
        for (var row = y; row < y + type.H; row++)
            for (var column = x; column < x + type.W; column++)
                battle.Map.Cells[row][column].Dynamic = building;
        return building;
    }

    /// <summary>
    /// With no states given the type gets one default state, so States[0] exists. Each call returns
    /// a new type that a test may change without touching others.
    /// </summary>
    public static UnitType CreateType(sbyte type, sbyte category, params UnitStateType[] states) => new()
    {
        Type = type,
        Category = category,
        Life = 100,
        States = states.Length > 0 ? [.. states] : [new UnitStateType { Pass = 19, Speed = 5 }],
    };

    /// <summary>
    /// There is only one level, so a building of this type must stay at upgrade 0. Width and height
    /// have to fit into an sbyte.
    /// </summary>
    public static BuildingType CreateBuildingType(sbyte type, int width, int height) => new()
    {
        Type = type,
        W = (sbyte)width,
        H = (sbyte)height,
        Levels = [new BuildingLevelType { Life = 1000, Sight = 3 }],
    };

    /// <summary>
    /// The type lists are empty, as tests pass their types straight to AddUnit and AddBuilding.
    /// </summary>
    public static BattleSide CreateSide(int id) => new()
    {
        Id = id,
        Fract = new Fraction { Id = id },
        UnTypes = [],
        BuTypes = [],
        MineTypes = [],
        HQRadius = 10,
        ConstrRadius = 8,
    };
}
