/*
 * Adds a tutorial check of the objectives window to the battle's commands, passing any non-zero
 * Active as true.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckObjectivesWindow : GAICommand
{
    public override int EntityType => 1334;

    public sbyte Active { get; set; }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialCheckObjectivesWindow(Active != 0);
}
