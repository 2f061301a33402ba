/*
 * Starts a battle timer that ends at a fixed tick. execute works out the end, puts a new
 * BattleTimer on the battle, records it with the side through SideAct and then leaves it to
 * doCommandAdd whether a create command is added. The end comes either from Tick or, when Tick is
 * 0, from the delays of the script commands ahead, summed by calcTickOfMark.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTimer : GAICommand
{
    public const sbyte SHOWN = 0;
    public const sbyte HIDDEN = 1;

    public override int EntityType => 1156;

    public GAICommandTimer()
    {
    }

    public GAICommandTimer(sbyte hidden)
    {
        Hidden = hidden;
    }

    public sbyte Color { get; set; }
    public sbyte Hidden { get; set; }
    public int StringId { get; set; }
    public int Tick { get; set; }
    public int Uptomark { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(StringId >= 0, "Invalid (too few) stringId = ", StringId);
        GAICheck.that(Color >= 0, "Invalid (too few) color = ", Color);
        GAICheck.that(Uptomark >= 0, "Invalid (too few) uptomark = ", Uptomark);
        GAICheck.that(Tick >= 0, "Invalid (too few) tick = ", Tick);
        GAICheck.that(Hidden is SHOWN or HIDDEN, "Invalid hidden = ", Hidden);
        return -1;
    }

    public override void execute(Battle battle)
    {
        BattleSide side = battle.Sides[SideId];
        // Tick is a duration, not a moment: at GlobalTick 500 a Tick of 120 ends at 620. Zero
        // makes the timer run up to the markup Uptomark.
        int end = Tick > 0 ? battle.GlobalTick + Tick : calcTickOfMark(battle);
        // The battle holds one timer in this property, so a new one takes the place of the last.
        battle.Timer = new BattleTimer { Tick = end, Winning = true, Hidden = Hidden != SHOWN };
        SideAct.addGAICommandTimer(side, end, StringId, Color);
        doCommandAdd(battle, side, battle.Timer);
    }

    /// <summary>Shows the timer. The side's record of it does so again when a battle is restored.</summary>
    public virtual void doCommandAdd(Battle battle, BattleSide side, BattleTimer timer)
    {
        // With Pve off, the command is added for whichever side the timer has. With Pve on, it is
        // added only for OwnSide and only when Hidden is SHOWN.
        if (timer != null && (!battle.Pve || (side == battle.OwnSide && Hidden == SHOWN)))
        {
            battle.CommandAdd.addCommandTimerCreate(timer, timer.Tick, StringId, Color);
        }
    }

    /// <summary>When the script will come to the markup if nothing holds it up.</summary>
    private int calcTickOfMark(Battle battle)
    {
        // Starts at the script's present tick and adds the Delay of each command from the current
        // position up to the markup. From tick 1000, two commands with delays 30 and 50 before the
        // markup give 1080. The markup's own Delay is not counted, and if no markup has the id,
        // all the remaining delays are summed.
        int tick = battle.Info.Tick;
        List<GAICommand> commands = battle.Gai.Commands;
        for (int i = battle.Info.Pos; i < commands.Count; i++)
        {
            if (commands[i] is GAICommandMarkup markup && markup.Id == Uptomark)
            {
                break;
            }

            tick += commands[i].Delay;
        }

        return tick;
    }
}
