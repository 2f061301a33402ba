/*
 * Closes a script section by restoring position, tick and frozen state from the record of the
 * latest jump in battle.Info. The values come from that record, not from this command's own
 * DelayBack, Frozen and GoBack.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkupEnd : GAICommand
{
    public override int EntityType => 1138;
    public override bool Markupend => true;

    public int DelayBack { get; set; }
    public bool Frozen { get; set; }
    public int GoBack { get; set; }
    public int Id { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        return -1;
    }

    /// <summary>Returns to where the latest jump came from, whichever section it entered.</summary>
    public override void execute(Battle battle)
    {
        GAIInfo info = battle.Info;
        if (info.MarkupJumps.Count == 0)
        {
            battle.Logger.error($"Markup {Id} ends, but no jump has entered it");
            return;
        }

        GAIMarkupInfo from = BattleAct.getMarkupInfoCurr(battle);
        // Pos is left one short of the return position, so a Back of 8 gives 7.
        info.Pos = from.Back - 1;
        info.Tick += from.Delay;
        info.Frozen = from.Frozen;
        BattleAct.gotoSequenceRemove(battle, Id);
        // The record goes last, once its values are used; with nested jumps the outer one then
        // becomes the latest again.
        info.MarkupJumps.RemoveAt(info.MarkupJumps.Count - 1);
    }
}
