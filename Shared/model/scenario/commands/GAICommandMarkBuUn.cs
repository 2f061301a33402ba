namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkBuUn : GAICommand
{
    public override int EntityType => 1133;

    public sbyte Color { get; set; }
    public int Id { get; set; }
    public sbyte Type { get; set; }
}
