/*
 * Turns a Plan into orders for one battle. Act is meant to be called after every tick but works
 * only once in Interval; it then confirms a lesson if one is due, tries the next building, trains
 * and lets March lead the army. March gathers the troops at the first point of the way, sends them
 * to the current leg and moves on when that leg's conditions hold. The public methods are there
 * for the callbacks of the legs, which ask about the battle or give special orders through them.
 * Orders pass through the private Order, which fills in the side.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Shared.Tests.content.campaign;

/// <summary>Plays side 1 by orders alone: builds what its plan lists, trains with the rest of the gold and leads everybody along the way.</summary>
internal sealed class ScriptedPlayer(Battle battle, Plan plan)
{
    private const int Interval = 20, BuildingReach = 12, Near = 6, Plenty = 1000;

    /// <summary>Only the screen can tell that a step of a lesson is done. This is about what a person takes for one.</summary>
    private const int LessonTicks = 300;

    private readonly BattleSide side = battle.Sides[1], enemy = battle.Sides[2];
    private int built, trained, leg, stayed, nextTick;
    private bool isUnderWay;

    private IEnumerable<Unit> Troops =>
        side.Units.Where(unit => unit is { Life: > 0, UnType.Type: not (UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER) });

    /// <summary>
    /// Reckoned in whole numbers: with a total of 50, a Cp of 45 is enough. It lets March set out
    /// when the army may have no room to reach the number that a leg asks for.
    /// </summary>
    private bool IsFull => side.Cp * 10 >= side.HQUnitsTotal * 9;

    public void Act()
    {
        if (battle.GlobalTick < nextTick)
            return;
        nextTick = battle.GlobalTick + Interval;
        // As 300 is a multiple of 20, turns that come every 20 ticks hit this window once in 300.
        if (battle.GlobalTick % LessonTicks < Interval)
            Order(new AICommTutorialFinished { TutorialId = battle.TutorialId, Gotomark = battle.TutorialGoto });
        if (built < plan.Buildings.Length && TryBuild(plan.Buildings[built]))
            built++;
        if (built == plan.Buildings.Length || side.Gold > Plenty)
            Train();
        March(plan.Way[leg]);
    }

    public bool HasAchieved(int objective) => side.Objectives.Exists(own => own.Id == objective && own.State == BattleObjective.STATE_ACHIEVED);

    /// <summary>
    /// The mines are listed with the alliance that laid them, here the enemy's.
    /// </summary>
    public bool IsMined(int x, int y) => battle.Alliances[enemy.Alliance].Mines.Exists(mine => mine.Life > 0 && Distance(mine.X, mine.Y, x, y) <= 2);

    public bool IsNear(int enemyKind, int x, int y, int cells) =>
        enemy.Units.Any(unit => unit is { Life: > 0 } && KindOf(unit) == enemyKind && Distance(unit.X, unit.Y, x, y) <= cells);

    public void Sweep(int kind, short x, short y) => Order(new AICommMineSweep { X = x, Y = y, Units = IdsOf(kind) });

    public void Switch(int kind, int mode) => Order(new AICommUnitsSpec { State = mode, Units = IdsOf(kind) });

    public void Strike(int x, int y) => Order(new AICommNuclearLaunch { X = (short)(x * 100), Y = (short)(y * 100) });

    private static int KindOf(Unit unit) => unit.UnType.Id % 100;

    /// <summary>
    /// The longer of the two axes counts, so everything within 6 cells is a square of 13 by 13, not
    /// a circle.
    /// </summary>
    private static int Distance(int x, int y, int toX, int toY) => Math.Max(Math.Abs(x - toX), Math.Abs(y - toY));

    private int[] IdsOf(int kind) => [.. Troops.Where(unit => KindOf(unit) == kind).Select(unit => unit.Id)];

    private bool TryBuild(int type)
    {
        var home = side.Buildings[0];
        // Only the sorting changes for defences. The candidates still lie around home, so a bunker
        // ends up at the edge of the base that faces the gathering point.
        var (nearX, nearY) = type is Plans.Bunker or Plans.Tower ? (plan.Way[0].X, plan.Way[0].Y) : (home.X, home.Y);
        var places =
            from x in Enumerable.Range(home.X - BuildingReach, 2 * BuildingReach)
            from y in Enumerable.Range(home.Y - BuildingReach, 2 * BuildingReach)
            where x > 1 && y > 1
            orderby Distance(x, y, nearX, nearY)
            select new AICommBuSet { BuType = type, X = (short)x, Y = (short)y, Angle = 270 };
        return places.Any(Order);
    }

    /// <summary>One of each kind in turn. A kind that can't be had now is passed over, unless only the gold is missing.</summary>
    private void Train()
    {
        if (plan.Trains.Length == 0)
            return;
        var type = BattleAct.getEntity(battle, side.UnTypes, plan.Trains[trained % plan.Trains.Length], side);
        // Leaving before trained is raised keeps the turn of this kind until there is gold for it.
        if (side.Gold < type.Price)
            return;
        Order(new AICommBuyUnit { Bu = -1, UnType = type.Id });
        trained++;
    }

    private void March(Leg to)
    {
        Unit[] army = [.. Troops.Where(unit => !plan.Spares.Contains(KindOf(unit)))];
        // For an Army of 22 it takes 22 to set out, but only 7 to go on. An army that falls back
        // keeps its leg and later returns straight to it.
        isUnderWay = army.Length > 0 && (IsFull || army.Length >= (isUnderWay ? to.Army / 3 : to.Army));
        if (!isUnderWay)
        {
            Send(army, plan.Way[0].X, plan.Way[0].Y);
            return;
        }

        // While an enemy building stands near the leg, it becomes the goal in place of the leg's
        // own cell, and the check below keeps the army from moving on.
        var target = enemy.Buildings.FirstOrDefault(building => building is { Life: > 0 } && Distance(building.X, building.Y, to.X, to.Y) < Near);
        Send(army, target?.X ?? to.X, target?.Y ?? to.Y);
        if (army.Count(unit => Distance(unit.X, unit.Y, to.X, to.Y) <= Near) * 2 < army.Length || target != null)
            return;
        if (plan.Escorted is { } escorted && !army.Any(unit => unit.Obj != null))
            Order(new AICommUnitsMove { X = (short)to.X, Y = (short)to.Y, Units = IdsOf(escorted), Forced = 1 });
        to.There?.Invoke(this);
        stayed += Interval;
        // A leg without Until gives null here, which counts as fulfilled. A Stay of 100 ends on
        // the sixth turn, at 120. The right side is worked out before leg changes, so both uses of
        // leg + 1 mean the same next leg.
        if (stayed > to.Stay && to.Until?.Invoke(this) != false && leg + 1 < plan.Way.Length)
            (leg, stayed, isUnderWay) = (leg + 1, 0, to.Army == plan.Way[leg + 1].Army);
    }

    /// <summary>Who is fighting goes on with it.</summary>
    private void Send(Unit[] units, int x, int y)
    {
        // Units within a cell of the goal are left out, so those that have arrived aren't ordered
        // about again.
        int[] idle = [.. units.Where(unit => (unit.Obj == null || plan.Sneaks) && Distance(unit.X, unit.Y, x, y) > 1).Select(unit => unit.Id)];
        // The map is indexed by row first, so y comes before x.
        var target = battle.Map.Cells[y][x].Dynamic is Building building && building.Side == enemy ? building : null;
        if (idle.Length == 0)
            return;
        Order(plan.Sneaks && target != null
            ? new AICommUnitsMove { X = (short)x, Y = (short)y, Units = idle, ObjId = target.Id, ObjCategory = target.DynCategory }
            : new AICommUnitsMove { X = (short)x, Y = (short)y, Units = idle, Forced = (sbyte)(plan.Sneaks ? 1 : 0), SameSpeed = true, AutoSiege = side.AutoSiege });
    }

    private bool Order(AIComm order)
    {
        order.SideId = side.Id;
        return BattleAct.performCommand(battle, order) == AICommErrorCodes.SUCCESS;
    }
}
