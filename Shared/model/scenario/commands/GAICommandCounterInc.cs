namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCounterInc : GAICommand
{
    public override int EntityType => 1114;

    public int Id { get; set; }
    public sbyte Inc { get; set; }
    public int IncInt { get; set; }
}
