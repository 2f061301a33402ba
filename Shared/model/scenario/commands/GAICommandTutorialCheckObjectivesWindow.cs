namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckObjectivesWindow : GAICommand
{
    public override int EntityType => 1334;

    public sbyte Active { get; set; }
}
