namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTimer : GAICommand
{
    public override int EntityType => 1156;

    public sbyte Color { get; set; }
    public sbyte Hidden { get; set; }
    public int StringId { get; set; }
    public int Tick { get; set; }
    public int Uptomark { get; set; }
}
