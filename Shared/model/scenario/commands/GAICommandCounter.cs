namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCounter : GAICommand
{
    public override int EntityType => 1113;

    public sbyte BuUn { get; set; }
    public int Id { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
}
