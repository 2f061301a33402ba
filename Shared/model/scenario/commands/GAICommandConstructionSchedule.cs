/*
 * Sets up the construction schedule of a base: interval, state and automatic placing. The schedule
 * is the one to which GAICommandConstruction adds its buildings.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandConstructionSchedule : GAICommand
{
    public const sbyte STATE_NONE = 0;
    public const sbyte STATE_TOTAL = 1;
    public const sbyte STATE_HQ = 2;

    public override int EntityType => 1112;

    public sbyte AutoPlace { get; set; }
    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte State { get; set; }
    public sbyte Tick { get; set; }

    public override sbyte checkBase() => Base;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Base >= 0, "Invalid base = ", Base);
        return -1;
    }

    public override void execute(Battle battle)
    {
        ConstructionSchedule schedule = GAIAct.getSchedule(battle.Sides[SideId], Base);
        schedule.Interval = Interval;
        // Starts from the position of the battle's clock within the interval: global tick 130 with
        // interval 50 gives 30.
        schedule.Tick = IntMath.Mod(battle.GlobalTick, Interval);
        schedule.Finished = false;
        schedule.Broken = false;
        schedule.State = State;
        schedule.AutoPlace = AutoPlace > 0;
        // The recalculation comes last because it is handed the schedule with its new values; a
        // Tick other than 0 skips it.
        if (Tick == 0)
        {
            GAIAct.constructionTickRecalc(battle, schedule);
        }
    }
}
