namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkGround : GAICommand
{
    public override int EntityType => 1135;

    public int Angle { get; set; }
    public sbyte Color { get; set; }
    public int H { get; set; }
    public int Id { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
