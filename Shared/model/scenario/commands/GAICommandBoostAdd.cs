namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBoostAdd : GAICommand
{
    public override int EntityType => 1103;

    public sbyte Activate { get; set; }
    public int BoostId { get; set; }
    public int Count { get; set; } = 1;
}
