using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

/// <summary>A battle with the game's own units on an open field without bases. Sides 1 and 2 are enemies.</summary>
internal sealed class Front
{
    private const int Size = 48;

    private static readonly BattleContent Content = BattleContent.Load(BattleContent.FindFolder());

    public Front(params (int X, int Y)[] rocks)
        : this("<gai />", rocks)
    {
    }

    /// <param name="script">The mission script of the battle.</param>
    public Front(string script, params (int X, int Y)[] rocks)
    {
        var rows = Enumerable.Range(0, Size).Select(_ => new string('.', Size).ToCharArray()).ToArray();
        (rows[40][2], rows[40][40]) = ('A', 'B');
        foreach (var (x, y) in rocks)
            rows[y][x] = '#';
        var map = new MapPlan("field", ["Id: 1", "", .. rows.Select(row => new string(row))]);
        Battle = Content.CreateBattle(new BattleSetup { Map = "field", Seats = [new(1, 0), new(2, 1)] }, map);
        Battle.Gai = ScenarioXml.ParseScript(script);
        Battle.CommandAdd = View;
        Battle.init();
    }

    public Battle Battle { get; }

    public FrontView View { get; } = new();

    /// <summary>The side's own copy of a type, which a test may change before it creates a unit.</summary>
    public UnitType Type(int side, int id) => BattleAct.getEntity(Battle, Battle.Sides[side].UnTypes, id, Battle.Sides[side]);

    public Unit Create(int side, int type, int x, int y) =>
        UnitAct.createUnit(Battle, null, Battle.Sides[side], Type(side, type), x, y, true, 0, false, 0, null);

    /// <summary>A building of the side, completed unless the state says otherwise.</summary>
    public Building Build(int side, int type, int x, int y, sbyte level = 0, sbyte state = Building.STATE_ACTIVE)
    {
        var owner = Battle.Sides[side];
        var buType = BattleAct.getEntity(Battle, owner.BuTypes, type, owner);
        return owner.Buildings[BuildingAct.createBuilding(Battle, owner, buType, x, y, level, 270, state, 0, false, 0, 0)];
    }

    public void Destroy(Building building)
    {
        building.Life = -1;
        BuildingAct.destroyBuilding(Battle, building, false, null);
    }

    /// <summary>A unit that only stands there.</summary>
    public Unit CreateTarget(int side, int type, int x, int y)
    {
        var unit = Create(side, type, x, y);
        UnitAct.giveSiegeModeCommand(Battle, unit, UnitStateSpecType.SPEC_DONT_SHOOT);
        return unit;
    }

    public void Send(Unit unit, int x, int y)
    {
        (unit.DestX, unit.DestY) = ((short)x, (short)y);
        UnitAct.setUnObjXY(Battle, unit, x, y);
        UnitAct.setDefend(Battle, unit, x, y);
    }

    public void Run(int ticks)
    {
        for (var i = 0; i < ticks; i++)
            BattleAct.process(Battle);
    }

    /// <summary>Runs until something has happened, and fails when it doesn't within the ticks.</summary>
    public void RunUntil(Func<bool> happened, int ticks)
    {
        for (var i = 0; !happened(); i++)
        {
            Assert.True(i < ticks, $"nothing happened in {ticks} ticks");
            BattleAct.process(Battle);
        }
    }
}

/// <summary>Remembers who shot at whom.</summary>
internal sealed class FrontView : CommandAdd
{
    public List<(Unit By, Dynamic At)> Shots { get; } = [];

    public override void addCommandUnitShoot(Unit unit, Weapon weapon) => Shots.Add((unit, weapon.Obj));
}
