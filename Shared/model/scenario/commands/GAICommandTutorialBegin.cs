/*
 * Begins a tutorial step. execute keeps the id and both goto marks on the battle and sends them,
 * together with the duration, as a tutorial begin command.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialBegin : GAICommand
{
    public override int EntityType => 1300;
    /// <summary>
    /// Lets code that holds a plain GAICommand recognise this command without a type test.
    /// </summary>
    public override bool TutorialBegin => true;

    public int Duration { get; set; }
    public int GotoTimeoutMark { get; set; }
    public int Gotomark { get; set; }
    public int Id { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Duration >= 0, "Invalid (too few) duration = ", Duration);
        GAICheck.that(Gotomark >= 0, "Invalid (too few) gotomark = ", Gotomark);
        GAICheck.that(GotoTimeoutMark >= 0, "Invalid (too few) gotoTimeoutMark = ", GotoTimeoutMark);
        return -1;
    }

    public override void execute(Battle battle)
    {
        // Overwrites the values of an earlier tutorial step. Duration is not kept on the battle
        // here and goes out only with the command.
        battle.TutorialId = Id;
        battle.TutorialGoto = Gotomark;
        battle.TutorialGotoTimeout = GotoTimeoutMark;
        battle.CommandAdd.addCommandTutorialBegin(Id, Duration, Gotomark, GotoTimeoutMark);
    }
}
