using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

/// <summary>
/// A small battlefield drawn as text: '.' is ground, '#' closed, 'f' forest, '~' water. Two alliances with one side
/// each see all of it.
/// </summary>
internal sealed class Field
{
    private int nextId = 1;

    public Field(params string[] rows)
    {
        int w = rows[0].Length;
        int h = rows.Length;
        Battle = new Battle
        {
            Version = 184,
            GlobalTick = 100,
            MiscData = BattleTables.createMiscData(),
            MintData = BattleTables.createMintData(),
            FeaturesForPathfinding = true,
            FeaturesForWallsAndLongPaths = true,
            Path = new com.stonecrow.vyr.entities.battle.Path(200, 200),
            Logger = Log,
            CellStack = new CellScheduleStack { InitSize = 4, ExtendSize = 4 },
            Map = new BattleMap { MapW = (short)w, MapH = (short)h, Cells = rows.Select(Row).ToArray() },
            Alliances = [Alliance(w, h), Alliance(w, h)],
        };
        Battle.CellStack.init(4);
        CloseCorners();
        Sides = [new BattleSide { Alliance = 0 }, new BattleSide { Alliance = 1 }];
    }

    public Battle Battle { get; }

    public BattleSide[] Sides { get; }

    public ErrorLog Log { get; } = new();

    public Unit Add(int x, int y, sbyte type = UnitType.UNIT_TYPE_INFANTRY, int side = 0, sbyte speed = 5)
    {
        var state = new UnitStateType { Pass = 1, Moving = true, Speed = speed, Rotate = 45, Accelerate = 2, Undergo = new int[Unit.OCCUPATION_COUNT] };
        var un = new Unit
        {
            Id = nextId++,
            UnType = new UnitType { Type = type, Category = UnitType.UNIT_CATEGORY_INFANTRY, Cross = UnitType.CROSS_YES, States = [state] },
            Side = Sides[side],
            Alliance = (sbyte)side,
            Life = 100,
            SpeedCurr = speed,
            SightCurr = 8,
            Path = [new short[200], new short[200]],
            Cross = new bool[200],
            PathTick = new int[200],
            PathCut = -1,
        };
        un.Dummy = new Dummy { Id = un.Id, DynCategory = DynamicCategory.DYNAMIC_CATEGORY_DUMMY, Unit = un };
        un.Skirt = new Dummy { Id = un.Id + Battle.DUMMY_ID_DIAP, DynCategory = DynamicCategory.DYNAMIC_CATEGORY_SKIRT, Unit = un };
        Place(un, x, y);
        un.ObjX = un.X;
        un.ObjY = un.Y;
        return un;
    }

    /// <summary>Puts the unit on a cell that it keeps.</summary>
    public void Place(Unit un, int x, int y)
    {
        un.X = (short)x;
        un.Y = (short)y;
        Battle.Map.Cells[y][x].Dynamic = un;
        PathAct.cleanPath(Battle, un, -1);
    }

    public void Plan(Unit un, int x, int y)
    {
        un.ObjX = (short)x;
        un.ObjY = (short)y;
        un.Distance = int.MaxValue;
        PathAct.calcOptimizedPath(Battle, un);
    }

    public Wall AddWall(int x, int y, int side)
    {
        var wall = new Wall
        {
            Id = nextId++,
            X = (short)x,
            Y = (short)y,
            Side = Sides[side],
            Alliance = (sbyte)side,
            Life = 100,
            Visible = [Building.VISIBLE_TRUE, Building.VISIBLE_TRUE],
        };
        Battle.Map.Cells[y][x].Dynamic = wall;
        foreach (var (cx, cy) in new[] { (x, y), (x - 1, y), (x, y - 1), (x - 1, y - 1) })
        {
            if (cx >= 0 && cy >= 0)
            {
                Battle.Map.Cells[cy][cx].Crosscell.Dynamic = wall;
            }
        }

        return wall;
    }

    private static BattleCell[] Row(string row) => row.Select(c => new BattleCell
    {
        Pass = c switch
        {
            '#' => BattleCell.PASS_CLOSED,
            'f' => BattleCell.PASS_FOREST,
            '~' => BattleCell.PASS_WATER,
            _ => BattleCell.PASS_GROUND,
        },
        Skirts = [],
        Crosscell = new BattleCellBasic { Skirts = [] },
    }).ToArray();

    private static BattleAlliance Alliance(int w, int h)
    {
        int[][] all = Enumerable.Range(0, (w + 31) / 32).Select(_ => Enumerable.Repeat(-1, h).ToArray()).ToArray();
        return new BattleAlliance { Dark = all, Fog = all };
    }

    private void CloseCorners()
    {
        BattleMap map = Battle.Map;
        for (int y = 0; y < map.MapH; y++)
        {
            for (int x = 0; x < map.MapW; x++)
            {
                bool open = x + 1 < map.MapW && y + 1 < map.MapH
                    && new[] { map.Cells[y][x], map.Cells[y][x + 1], map.Cells[y + 1][x], map.Cells[y + 1][x + 1] }
                        .All(cell => cell.Pass != BattleCell.PASS_CLOSED);
                map.Cells[y][x].Crosscell.Pass = open ? BattleCell.PASS_GROUND : BattleCell.PASS_CLOSED;
            }
        }
    }
}

/// <summary>Keeps what the rules complain about.</summary>
internal sealed class ErrorLog : AbstractLogicLogger
{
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
