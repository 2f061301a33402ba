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
}
