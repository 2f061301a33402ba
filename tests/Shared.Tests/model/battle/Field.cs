/*
 * Gives path and movement tests a map they can draw in the source, with units and walls placed by
 * cell. The constructor turns the rows into ground classes, uncovers the whole map and routes the
 * rules' complaints into Log. Add and AddWall put objects both into the battle and into the map
 * cells, and Plan then calculates a path around them for a unit that Add has made.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

/// <summary>
/// A small battlefield drawn as text: '.' is ground, '#' closed, 'f' forest, '~' water. Both alliances see all of it.
/// </summary>
internal sealed class Field
{
    /// <summary>
    /// The position of a character is its ground class: '.' gives 0, '~' 2, '#' 3 and 'f' 4. A
    /// character not listed gives -1.
    /// </summary>
    private const string Classes = "._~#f";

    public Field(params string[] rows)
    {
        // The first row sets the width, so no later row may be shorter.
        int w = rows[0].Length;
        int h = rows.Length;
        Battle = TestBattle.Create(w, h, battle =>
        {
            battle.Map = TestBattle.CreateMap(w, h, (x, y) => (sbyte)Classes.IndexOf(rows[y][x]));
            // Property initializers run before the constructor body, so Log already exists here.
            battle.Logger = Log;
        });
        Battle.GlobalTick = 100;
        foreach (var alliance in Battle.Alliances)
        {
            foreach (int[] column in alliance.Dark.Concat(alliance.Fog))
            {
                // Each int holds one bit for each of 32 cells, and -1 sets them all.
                Array.Fill(column, -1);
            }
        }
    }

    public Battle Battle { get; }

    public ErrorLog Log { get; } = new();

    public Unit Add(int x, int y, sbyte type = UnitType.UNIT_TYPE_INFANTRY, int side = 1, sbyte speed = 5)
    {
        // Pass is a mask with one bit for each ground class; 1 admits only class 0, the '.' cells.
        var state = new UnitStateType { Pass = 1, Moving = true, Speed = speed, Rotate = 45, Accelerate = 2, Undergo = new int[6], Weapons = [] };
        var unType = TestBattle.CreateType(type, UnitType.UNIT_CATEGORY_INFANTRY, state);
        unType.Cross = UnitType.CROSS_YES;
        var un = TestBattle.AddUnit(Battle, side, unType, x, y);
        un.SpeedCurr = speed;
        un.SightCurr = 8;
        // Path, Cross and PathTick are indexed by the same step, so they share one length, 200.
        un.Path = [new short[200], new short[200]];
        un.Cross = new bool[200];
        un.PathTick = new int[200];
        un.Dummy = new Dummy { Id = un.Id, DynCategory = DynamicCategory.DYNAMIC_CATEGORY_DUMMY, Unit = un };
        // The offset keeps the skirt's id apart from that of the dummy, which uses the unit's own
        // id.
        un.Skirt = new Dummy { Id = un.Id + Battle.DUMMY_ID_DIAP, DynCategory = DynamicCategory.DYNAMIC_CATEGORY_SKIRT, Unit = un };
        un.ObjX = un.X;
        un.ObjY = un.Y;
        // Cells are indexed by row first, then column.
        Battle.Map.Cells[y][x].Dynamic = un;
        PathAct.cleanPath(Battle, un, -1);
        return un;
    }

    public void Plan(Unit un, int x, int y)
    {
        un.ObjX = (short)x;
        un.ObjY = (short)y;
        // Drops the distance left by an earlier goal, so that the new plan does not start from it.
        un.Distance = int.MaxValue;
        PathAct.calcOptimizedPath(Battle, un);
    }

    public void AddWall(int x, int y, int side)
    {
        var owner = Battle.Sides[side];
        var wall = new Wall
        {
            Id = Battle.grantNextDynId(),
            X = (short)x,
            Y = (short)y,
            Side = owner,
            Alliance = owner.Alliance,
            Life = 100,
            Visible = [Building.VISIBLE_TRUE, Building.VISIBLE_TRUE],
            WallType = TestBattle.CreateBuildingType(BuildingType.BU_TYPE_WALL, 1, 1),
        };
        var cell = Battle.Map.Cells[y][x];
        cell.Dynamic = wall;
        // The wall's own cell is set above; here it also takes the corners around it, while the
        // full cells in the area are left as they are.
        foreach (var corner in new SkirtArea(Battle, x, y))
        {
            if (corner is not BattleCell)
            {
                corner.Dynamic = wall;
            }
        }
    }
}

/// <summary>Keeps what the rules complain about.</summary>
internal sealed class ErrorLog : AbstractLogicLogger
{
    /// <summary>
    /// Holds warnings, errors and exceptions in the order they came, with the long message where
    /// there is also a short one.
    /// </summary>
    public List<string> Lines { get; } = [];

    public override void trace(string message) { }
    public override void debug(string message) { }
    public override void info(string message) { }
    public override void warning(string message) => Lines.Add(message);
    public override void error(string message) => Lines.Add(message);
    public override void error(string message, string shortMessage) => Lines.Add(message);
    public override void exception(Exception error) => Lines.Add(error.Message);
    public override void exception(string message, Exception error) => Lines.Add(message);
    public override void exception(string message, string shortMessage, Exception error) => Lines.Add(message);
}
