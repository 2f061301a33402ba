/*
 * Changes the behaviour of the living units in the current pick, battle.QuestDynamics, according
 * to Act. execute hands each unit to change, which chooses one action for it. Mode changes,
 * stances and defending are skipped for units whose type state lacks the needed Spec bits, while
 * stopping, holding and the speed reset ask for no ability. When battle.AlwaysDefend is set, a
 * defend order is carried out as a stop, and stopped units guard the place where they stand.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.battle.flight;
using static com.stonecrow.vyr.entities.UnitStateSpecType;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandSpecMode : GAICommand
{
    public const sbyte ACT_STOP = 0;
    public const sbyte ACT_HOLD = 1;
    public const sbyte ACT_SIEGE_TO = 2;
    public const sbyte ACT_SIEGE_FROM = 3;
    public const sbyte ACT_HIDE = 4;
    public const sbyte ACT_DEFEND = 5;
    public const sbyte ACT_RESET_SPEED = 6;
    public const sbyte ACT_DONT_SHOOT = 7;

    public override int EntityType => 1154;

    public sbyte Act { get; set; }

    /// <summary>
    /// The two masks gather the transitions into and out of a mode. One matching bit is enough for
    /// a unit to take part, so a single command serves siege, shield, fog and buff units alike.
    /// </summary>
    private const int ToMode = SPEC_TO_SIEGE | SPEC_TO_SHIELD | SPEC_TO_FOG | SPEC_TO_BUFF;
    private const int FromMode = SPEC_FROM_SIEGE | SPEC_FROM_SHIELD | SPEC_FROM_FOG | SPEC_FROM_BUFF;

    /// <summary>Changes what the picked units do, each as far as it is able to.</summary>
    public override void execute(Battle battle)
    {
        // Without a pick there are no units to change, so the command does nothing.
        if (battle.QuestDynamics == null)
        {
            return;
        }

        foreach (Unit un in battle.QuestDynamics.Units)
        {
            if (un.Life >= 1)
            {
                change(battle, un);
            }
        }
    }

    private void change(Battle battle, Unit un)
    {
        // An Act outside the listed values matches no case and leaves the unit as it was.
        switch (Act)
        {
            case ACT_STOP:
            // This guarded case has to stand before the plain ACT_DEFEND below, since the switch
            // takes the first case that matches.
            case ACT_DEFEND when battle.AlwaysDefend:
                stopAtOnce(battle, un);
                break;
            case ACT_HOLD:
                UnitAct.halt(battle, un, 0);
                UnitAct.setUnTaskVisual(battle, un, UnitTaskType.HOLD_POSITION);
                break;
            case ACT_SIEGE_TO:
                changeMode(battle, un, ToMode);
                break;
            case ACT_SIEGE_FROM:
                changeMode(battle, un, FromMode);
                break;
            case ACT_HIDE:
                takeStance(battle, un, SPEC_HIDE, UnitTaskType.HIDE);
                break;
            case ACT_DEFEND:
                defend(battle, un);
                break;
            case ACT_RESET_SPEED:
                UnitAct.adjustUnSpeed(battle, un, true);
                break;
            case ACT_DONT_SHOOT:
                takeStance(battle, un, SPEC_DONT_SHOOT, UnitTaskType.DONT_SHOOT);
                break;
        }
    }

    /// <summary>
    /// Halts units on the spot unless they are planes. A plane in its usual state, with no mode
    /// change running, breaks off a mission or patrol and gets a new flight map; in other flight
    /// modes it keeps flying as before.
    /// </summary>
    private static void stopAtOnce(Battle battle, Unit un)
    {
        if (!UnitAct.isPlane(un))
        {
            UnitAct.halt(battle, un, 0);
            guard(battle, un);
        }
        else if (un.State == Unit.STATE_USUAL && (un.Flag & Unit.FLAG_MODE_CHANGE) == 0
            && un.FlightMap.FlightMode is FlightMap.FLIGHT_MODE_MISSION or FlightMap.FLIGHT_MODE_PATROL)
        {
            un.calcObjWithClose(null);
            // The new flight mode is set before buildFlightMap runs, so that the map is built with
            // it. Planes that have an airport get the home mode, the others the away mode.
            un.FlightMap.FlightMode = un.Airport != null ? FlightMap.FLIGHT_MODE_HOME : FlightMap.FLIGHT_MODE_AWAY;
            FlightAct.buildFlightMap(battle, un);
        }

        // The hide and don't-shoot visuals outlast a stop; other task visuals are reset to NONE.
        if (un.TaskVisual is not (UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT))
        {
            UnitAct.setUnTaskVisual(battle, un, UnitTaskType.NONE);
        }
    }

    /// <summary>
    /// Starts a mode change if the unit has one of the abilities in modes and is not already
    /// changing. Shield, fog and buff units also need energy above the side's ShieldFogActEnergy:
    /// with a limit of 50, a unit with 50 is refused and one with 51 goes on.
    /// </summary>
    private static void changeMode(Battle battle, Unit un, int modes)
    {
        bool field = un.UnType.Type is UnitType.UNIT_TYPE_SHIELD or UnitType.UNIT_TYPE_FOG or UnitType.UNIT_TYPE_BUFF;
        if ((un.Flag & Unit.FLAG_MODE_CHANGE) != 0 || !isAble(un, modes) || (field && un.Energy <= un.Side.ShieldFogActEnergy))
        {
            return;
        }

        UnitAct.startModeChange(un);
        // Passes the unit's own Forced value on, where the other halts in this class pass 0.
        UnitAct.halt(battle, un, un.Forced);
        un.SiegeBlocked = true;
        guard(battle, un);
        UnitAct.setUnTaskVisual(battle, un, UnitTaskType.NONE);
        if (field)
        {
            // Narrows the mask to the bits that the unit's type state has. If SPEC_TO_FOG is the
            // only one of the ToMode bits set there, just that bit is passed.
            UnitAct.shieldFogModeChange(battle, un, un.stateType().Spec & modes);
        }
    }

    private static void takeStance(Battle battle, Unit un, int ability, sbyte task)
    {
        // A unit that already shows this task is left alone, so repeating the command does not
        // halt it again.
        if (isAble(un, ability) && un.TaskVisual != task)
        {
            UnitAct.halt(battle, un, 0);
            UnitAct.setUnTaskVisual(battle, un, task);
        }
    }

    private static void defend(Battle battle, Unit un)
    {
        // Fighters are turned away even when their type state has SPEC_DEFEND.
        if (!isAble(un, SPEC_DEFEND) || un.UnType.Type == UnitType.UNIT_TYPE_FIGHTER)
        {
            return;
        }

        UnitAct.halt(battle, un, 0);
        // Defending is a patrol with a single point, the unit's own position. Route points are the
        // unit's coordinates times 100, so a unit at 12, 7 gets the point 1200, 700.
        un.Patrol = new PatrolRoute { Points = [new Coordinate(un.X * 100, un.Y * 100)] };
        // Index 0 is the only valid position in a route of one point.
        un.PatrolPos = 0;
        UnitAct.setUnTask(battle, un, Unit.TASK_PATROL);
        UnitAct.setUnTaskVisual(battle, un, UnitTaskType.DEFEND);
    }

    /// <summary>
    /// Makes the unit defend its present position, but only in battles with AlwaysDefend; otherwise
    /// it does nothing.
    /// </summary>
    private static void guard(Battle battle, Unit un)
    {
        if (battle.AlwaysDefend)
        {
            UnitAct.setDefend(battle, un, un.X, un.Y);
        }
    }

    /// <summary>
    /// True when at least one bit of abilities is set, not necessarily all of them.
    /// </summary>
    private static bool isAble(Unit un, int abilities) => (un.stateType().Spec & abilities) != 0;
}
